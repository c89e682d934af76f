import { readdirSync } from 'node:fs';
import { defineConfig } from 'oxlint';

/** The folders of the features: all of the client's but the common ones. So the borders below hold for a new feature too. */
const common = ['app', 'gallery', 'kit', 'layouts', 'mvc', 'net', 'ui'];
const features = readdirSync(new URL('src', import.meta.url), { withFileTypes: true }).flatMap((room) =>
  room.isDirectory() && !common.includes(room.name) ? room.name : [],
);
const anyFeature = `{${features.join()}}`;
const handlers = '*{Mediator,Proxy,Command}.ts';

interface Border {
  readonly group: string[];
  readonly allowTypeImports?: boolean;
  readonly message: string;
}
const border = (files: string, ...patterns: Border[]) => ({
  files: [files],
  rules: { 'no-restricted-imports': ['error', { patterns }] as ['error', object] },
});
const ofFeatures = (kinds: string, message: string): Border => ({
  group: [`**/${anyFeature}/**`, '!**/layouts/**', '!**/content/**', `!**/*{${kinds}}.ts`],
  allowTypeImports: true,
  message,
});
const onlyNotices = ofFeatures('Command,Mediator', 'Of a feature only its notices are for app and net.');
const noticesAndProxy = ofFeatures('Command,Mediator,Proxy', 'Of a feature only its notices and its proxy are for ui.');
const noViews: Border = {
  group: ['**/*{UI,Dialog,Page,Item}.ts'],
  allowTypeImports: true,
  message: 'Mediators, proxies and commands know a view only as a type.',
};

export default defineConfig({
  plugins: ['typescript', 'unicorn', 'oxc', 'import', 'promise'],
  options: { typeAware: true },
  categories: { correctness: 'error', suspicious: 'error' },
  rules: {
    eqeqeq: 'error',
    'no-var': 'error',
    'prefer-const': 'error',
    'typescript/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
    'typescript/no-explicit-any': 'error',
    'typescript/no-misused-promises': 'error',
    'typescript/no-non-null-asserted-nullish-coalescing': 'error',
    'typescript/no-misused-spread': ['error', { allow: ['string'] }],
    'typescript/switch-exhaustiveness-check': ['error', { considerDefaultExhaustiveForUnions: true }],
    'import/no-cycle': 'error',
    'import/no-unassigned-import': ['error', { allow: ['**/*.css'] }],

    // Widgets, decoded messages and parsed JSON get their type by an assertion where they come in.
    'typescript/no-unsafe-type-assertion': 'off',
    'typescript/no-unsafe-class-instance-assignment': 'off',
    // The type checker finds these more reliably.
    'typescript/consistent-return': 'off',
    'no-unmodified-loop-condition': 'off',
    'typescript/no-base-to-string': 'off',
    'typescript/no-unnecessary-type-assertion': 'off',
    'import/default': 'off',
    'import/no-named-as-default-member': 'off',
    // The code does these on purpose: it creates a mediator without keeping it, defines helpers where they are used, and uses short names
    // again in inner functions.
    'no-new': 'off',
    'promise/always-return': 'off',
    'promise/no-callback-in-promise': 'off',
    // Timers take a method and its owner, and call it on the owner. The types check that.
    'typescript/unbound-method': 'off',
    'no-shadow': 'off',
    'typescript/no-this-alias': 'off',
    'unicorn/consistent-function-scoping': 'off',
    // These also complain where an array has just been made and nobody else holds it.
    'unicorn/no-array-reverse': 'off',
    'unicorn/no-array-sort': 'off',
  },
  // The borders between the folders, as docs/developing.md lists them. If several rows match a file, the last one counts.
  overrides: [
    border(
      'world/**',
      { group: ['**/src/**'], message: 'The world shares only content/ with the client.' },
      { group: ['**/host/**'], message: 'The rules know nothing of how players come in.' },
    ),
    {
      files: ['{world,content}/**'],
      rules: {
        'no-restricted-globals': [
          'error',
          ...['document', 'window', 'location', 'navigator', 'localStorage'].map((name) => ({
            name,
            message: 'There is no page here.',
          })),
        ],
      },
    },
    {
      files: ['src/**'],
      rules: {
        'no-restricted-globals': [
          'error',
          { name: 'localStorage', message: 'Some browsers forbid it: src/app/storage.ts does without.' },
        ],
      },
    },
    { files: ['src/app/storage.ts'], rules: { 'no-restricted-globals': 'off' } },
    border('scripts/**', { group: ['**/e2e/**'], message: 'Journeys use the scripts, not the other way round.' }),
    border('src/{kit,mvc}/**', { group: ['../**'], message: 'The kit and mvc know nothing outside themselves.' }),
    border('src/layouts/**', { group: [`**/${handlers}`], allowTypeImports: true, message: 'A layout has no behaviour.' }),
    border('src/{app,net}/**', onlyNotices),
    border(`src/{app,net}/**/${handlers}`, onlyNotices, noViews),
    border('src/ui/**', noticesAndProxy),
    border(`src/ui/**/${handlers}`, noticesAndProxy, noViews),
    border(`src/${anyFeature}/**`, {
      group: [`**/${anyFeature}/**/*{UI,Dialog,Page,Item}.ts`, '!**/layouts/**', '!**/content/**'],
      allowTypeImports: true,
      message: 'What two features show lives in ui/common.',
    }),
    border(`src/${anyFeature}/**/${handlers}`, noViews),
  ],
});
