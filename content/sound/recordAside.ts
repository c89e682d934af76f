import { record } from './record.ts';

process.stdout.write(await record(process.argv[2]!));
