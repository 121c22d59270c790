/*
 * Sets the lint rules of the whole project, most of all the direction in which the folders under
 * src may import each other. The rows are turned into forbidden zones, which one rule then checks,
 * while another forbids import cycles.
 */
import expo from 'eslint-config-expo/flat.js';

/** Imports run one way: a folder uses its own row and the rows below it, never those above. */
const rows = [
  ['routes'],
  ['welcome', 'home', 'nursery', 'weekly', 'stories', 'discovery', 'practice', 'worlds', 'playroom', 'workbook', 'parent'],
  ['shell'],
  ['companion', 'scenes'],
  ['audio', 'pictures', 'content'],
  ['account'],
  ['api', 'storage'],
  ['ui'],
  ['platform', 'lib'],
];

/**
 * Each folder is barred from the rows above its own. For shell, at index 2, that is routes and the
 * eleven feature folders; routes, at index 0, gets an empty list. Folders in one row may import
 * each other.
 */
const zones = rows.flatMap((row, index) =>
  row.map((folder) => ({
    target: `./src/${folder}`,
    from: rows.slice(0, index).flat().map((above) => `./src/${above}`),
    message: 'Imports run downwards: routes, features, shell, companion and scenes, content, account, api, ui, platform.',
  })),
);

/**
 * Later entries win over earlier ones, so the exceptions for tools and service have to follow the
 * general rules.
 */
export default [
  { ignores: ['generated/', 'dist/', 'android/', 'ios/', '.expo/', 'test-results/'] },
  ...expo,
  {
    settings: { 'import/resolver': { typescript: true } },
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/order': ['error', { groups: ['builtin', 'external', 'parent', 'sibling'], alphabetize: { order: 'asc', caseInsensitive: true } }],
      'import/no-unresolved': ['error', { ignore: ['/generated/'] }],
      quotes: ['error', 'single', { avoidEscape: true }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-console': ['error', { allow: ['info', 'warn', 'error'] }],
    },
  },
  { files: ['**/*.ts', '**/*.tsx'], rules: { '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }] } },
  { files: ['**/*.cjs'], languageOptions: { globals: { __dirname: 'readonly', require: 'readonly', module: 'writable' } } },
  { files: ['tools/**', 'service/**'], rules: { 'no-console': 'off' } },
  {
    files: ['src/**/*.web.{ts,tsx}'],
    ignores: ['src/routes/**', 'src/platform/**'],
    rules: {
      'no-restricted-syntax': ['error', { selector: 'Program', message: 'Only routes and platform differ by edition or device.' }],
    },
  },
];
