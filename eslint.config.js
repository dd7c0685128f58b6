/**
 * Builds the lint rules that keep the folders apart, on top of Expo's own set. The tables at the
 * top say who may import whom; the code below them turns each into zones for
 * `import/no-restricted-paths`, where files under `target` may not import from `from`. A second
 * group of rules keeps device modules inside `src/platform`. Where several entries set the same
 * rule for a file, the last one counts, so the order of the exported list matters.
 */
const { readdirSync } = require('node:fs');

const expo = require('eslint-config-expo/flat');

// From top to bottom: a folder imports from its own line and from the lines below it.
const LAYERS = [
  ['src/containers'],
  ['src/components'],
  ['src/queries'],
  ['src/store'],
  ['src/navigation', 'src/utils'],
  ['src/theme', 'src/constants', 'src/lib'],
  ['src/platform'],
  ['packages'],
];

// The other screen folders that each one may import; shared components belong in the UI kit. `App`
// and `Showroom` may import any screen folder, and any may import `ScreenLayout`.
const ROOMS = {
  Account: ['Login'],
  BoatDetails: ['Contact', 'Seller'],
  Contact: ['Questionnaire', 'Seller'],
  HomePage: ['Filters', 'ImageSearch', 'SavedSearches', 'SearchModal'],
  Landing: ['Onboarding'],
  Login: ['Landing'],
  MyBoats: ['Account', 'Filters', 'Messages', 'OwnListings', 'SavedSearches', 'SavedSearchResults'],
  ResultsPage: ['Filters', 'ImageSearch', 'SearchModal'],
  SavedSearchResults: ['Filters', 'ResultsPage', 'SavedSearches'],
  ScreenLayout: ['Login'],
  SearchModal: ['ImageSearch', 'SavedSearches'],
};

// These load screens by `import()`, where oxlint cannot see a cycle, so no screen may import them.
const LAZY = ['App', 'Showroom'];

/**
 * Read from the disk, so a new screen folder is closed to the others even before it appears in
 * `ROOMS`. The path is relative, so the linter has to be started in the folder that holds `src`.
 */
const rooms = readdirSync('src/containers').filter((room) => !LAZY.includes(room));
/**
 * Forbids all of `src/containers` and then lists the exceptions. `Login` may import from `Login`,
 * `ScreenLayout` and `Landing`; a folder without an entry gets just itself and `ScreenLayout`. The
 * `Set` drops the repeated name when the folder is `ScreenLayout` itself.
 */
const importFromOtherRooms = rooms.map((room) => ({
  target: `./src/containers/${room}`,
  from: './src/containers',
  except: [...new Set([room, 'ScreenLayout', ...(ROOMS[room] ?? [])])].map((name) => `./${name}`),
  message: 'Screens stand apart: move it to the kit, or give the arrow its place in ROOMS.',
}));

/**
 * Gives each line of `LAYERS` one zone that forbids all lines above it. For `src/store` these are
 * containers, components and queries. The first line has nothing above it and gives no zone, and
 * folders that share a line, such as `src/navigation` and `src/utils`, may import each other.
 */
const importUpwards = LAYERS.flatMap((folders, line) => {
  const above = LAYERS.slice(0, line).flat();
  return above.length === 0
    ? []
    : [
        {
          target: folders.map((folder) => `./${folder}`),
          from: above.map((folder) => `./${folder}`),
          message: 'Imports point downwards only: hand it in from above, or move it down.',
        },
      ];
});

// Only `src/platform/` may import these: they talk to the device and to outside services.
const BEHIND_THE_DOOR = [
  '@react-native-firebase/*',
  '@iterable/*',
  'react-native-branch',
  'react-native-fbsdk-next',
  'aws-amplify',
  'aws-amplify/*',
  '@aws-amplify/*',
  '@react-native-async-storage/*',
  '@react-native-community/netinfo',
  'react-native-keyboard-controller',
  'expo-application',
  'expo-clipboard',
  'expo-constants',
  'expo-crypto',
  'expo-device',
  'expo-image-manipulator',
  'expo-image-picker',
  'expo-linking',
  'expo-location',
  'expo-media-library',
  'expo-navigation-bar',
  'expo-notifications',
  'expo-screen-orientation',
  'expo-secure-store',
  'expo-splash-screen',
  'expo-store-review',
  'expo-web-browser',
];
/**
 * Forbidden by name, since the rest of `react-native` stays open to every folder.
 */
const DEVICE_PARTS_OF_THE_TOOLKIT = [
  'Alert',
  'AppState',
  'BackHandler',
  'Keyboard',
  'KeyboardAvoidingView',
  'Linking',
  'NativeModules',
  'PermissionsAndroid',
  'Share',
  'ToastAndroid',
];

/**
 * Returns the complete setting of the rule. A later entry replaces an earlier one's options
 * instead of adding to them, so the entry for screens and components has to repeat the common bans
 * and passes only its own as `more`.
 */
const restrictImports = (...more) => [
  'error',
  {
    paths: [
      {
        name: 'react-native',
        importNames: DEVICE_PARTS_OF_THE_TOOLKIT,
        message: 'Use its module in src/platform.',
      },
      {
        name: 'lucide-react-native',
        message: 'Import the single icon: the index brings all of them.',
      },
      ...more,
    ],
    patterns: [{ group: BEHIND_THE_DOOR, message: 'Use its module in src/platform.' }],
  },
];

// An entry with nothing but `ignores` takes those folders out of linting altogether. Beside
// `files`, `ignores` only narrows that entry: `Text.tsx` may import the toolkit's `Text`, yet the
// device modules stay closed to it through the entry before. Tests are left out of the import
// bans, but not of the general TypeScript rules.
module.exports = [
  { ignores: ['dist/**', 'android/**', 'build/**', '.expo/**', 'test-results/**'] },
  ...expo,
  {
    files: ['**/*.{ts,tsx,js,jsx}'],
    rules: {
      // These rules are slow because they parse every imported module; oxlint runs them instead.
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}', 'packages/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          zones: [
            ...importUpwards,
            ...importFromOtherRooms,
            { target: ['./src', './packages'], from: ['./sandbox', './e2e', './jest'] },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}', 'packages/**/*.{ts,tsx}'],
    ignores: ['src/platform/**', '**/*.test.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': restrictImports(),
    },
  },
  {
    files: ['src/containers/**/*.{ts,tsx}', 'src/components/**/*.{ts,tsx}'],
    ignores: ['src/components/texts/Text.tsx', '**/*.test.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': restrictImports({
        name: 'react-native',
        importNames: ['Text'],
        message: "Use the kit's Text: it carries the app's font and colour.",
      }),
    },
  },
  {
    files: ['src/**/*.{ts,tsx}', 'packages/**/*.{ts,tsx}'],
    ignores: LAZY.map((room) => `src/containers/${room}/**`),
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'ImportExpression',
          message: 'Only App and the showroom may load others by `import()`.',
        },
      ],
    },
  },
  {
    // The only place that loads a module on a condition.
    files: ['src/platform/*/{index,service}.ts'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
];
