import { faults, gaps } from '../content/check/check.ts';

const lines = [...faults(), ...gaps()];
console.log(lines.join('\n') || 'Content is complete and agrees with itself and with the code.');
process.exitCode = Number(lines.length > 0);
