import reactHooks from 'eslint-plugin-react-hooks';
import simpleImportSort from 'eslint-plugin-simple-import-sort';
import tseslint from 'typescript-eslint';

import {importDirectionsRule} from './scripts/lint/importDirections.mjs';

export default tseslint.config(
  {ignores: ['dist/**', '.cache/**', 'node_modules/**', 'android/**', 'test-results/**', 'playwright-report/**']},
  ...tseslint.configs.recommended,
  {
    plugins: {
      'react-hooks': reactHooks,
      'simple-import-sort': simpleImportSort,
      app: {rules: {'import-directions': importDirectionsRule}},
    },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'app/import-directions': 'error',
      'simple-import-sort/imports': 'error',
      'no-console': 'error',
      // Assets can only be loaded with `require`, which the bundler resolves.
      '@typescript-eslint/no-require-imports': ['error', {allow: ['\\.(ttf|png|jpg|webp|wasm|mp3)$']}],
      'no-restricted-imports': [
        'error',
        ...['lodash', 'date-fns'].map(name => ({
          name,
          message: `The bundle would hold all of it: import from '${name}/…'.`,
        })),
        {
          name: 'react-native',
          importNames: ['Pressable', 'TouchableHighlight', 'TouchableOpacity', 'TouchableWithoutFeedback'],
          message: "Import it from 'uikit/press/touchables', so that each press sees the result of the previous one.",
        },
      ],
      'no-restricted-syntax': [
        'error',
        {selector: 'ExportDefaultDeclaration', message: 'Use a named export.'},
        {
          selector: 'JSXExpressionContainer CallExpression[callee.name=/^use[A-Z]/]',
          message: 'Call hooks above the JSX.',
        },
      ],
      '@typescript-eslint/no-unused-vars': [
        'error',
        {argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true},
      ],
      '@typescript-eslint/consistent-type-imports': ['error', {fixStyle: 'inline-type-imports'}],
    },
  },
  {
    files: ['*.{js,mjs,ts}', 'plugins/**', 'scripts/**', 'devBackend/**', 'e2e/**', 'phoneTests/**'],
    rules: {'no-console': 'off', 'no-restricted-syntax': 'off', '@typescript-eslint/no-require-imports': 'off'},
  },
  // Playwright fixtures call a function named `use`, which the rule mistakes for a React hook.
  {files: ['e2e/**', 'phoneTests/**'], rules: {'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off'}},
  {
    files: ['**/*.test.{ts,tsx}'],
    rules: {'@typescript-eslint/no-require-imports': 'off', 'no-restricted-imports': 'off'},
  },
);
