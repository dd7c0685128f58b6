/**
 * Finds what would stop the Android build, as far as that shows without an Android SDK: the bundle,
 * the native project with and without the services' keys, and each package that goes into it.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, globSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

import { AndroidConfig, XML } from 'expo/config-plugins';

const { readAndroidManifestAsync } = AndroidConfig.Manifest;

const ROOT = join(import.meta.dirname, '..');
const PACKAGES = join(ROOT, 'node_modules');
const MANIFEST = join('src', 'main', 'AndroidManifest.xml');
const output = mkdtempSync(join(tmpdir(), 'quaymart-android-'));
const servicesFile = join(output, 'google-services.json');

const MADE_UP_KEYS = {
  FIREBASE_SERVICES_FILE: servicesFile,
  ITERABLE_API_KEY: '0123456789abcdef0123456789abcdef',
  BRANCH_KEY: 'key_live_0123456789',
  FACEBOOK_APP_ID: '1234567890',
  FACEBOOK_CLIENT_TOKEN: '0123456789abcdef',
  CONSENT_API_KEY: '00000000-0000-4000-8000-000000000000',
  CONSENT_NOTICE_ID: 'AbCdEfGh',
};
const NO_KEYS = Object.fromEntries(Object.keys(MADE_UP_KEYS).map((name) => [name, '']));

interface LinkedPackage {
  name: string;
  /** Its Android project. */
  folder: string;
}

const faults = new Set<string>();

const run = (command: string[], settings: Record<string, string> = {}) => {
  const { status, stdout, stderr } = spawnSync(command[0]!, command.slice(1), {
    cwd: ROOT,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    encoding: 'utf8',
    maxBuffer: Infinity,
  });
  if (status !== 0) throw new Error(`${command.join(' ')} failed\n${stdout}\n${stderr}`);
  return stdout;
};

/** What Gradle puts into the build beside the app. */
const findLinkedPackages = (settings: Record<string, string>): LinkedPackage[] => {
  const list = (command: string) =>
    JSON.parse(
      run(['npx', 'expo-modules-autolinking', command, '--json', '-p', 'android'], settings),
    );
  const { dependencies } = list('react-native-config') as {
    dependencies: Record<string, { platforms: { android: { sourceDir: string } | null } }>;
  };
  const { modules } = list('resolve') as { modules: { projects: { sourceDir: string }[] }[] };
  const folders = [
    ...Object.values(dependencies).map(({ platforms }) => platforms.android?.sourceDir),
    ...modules.flatMap(({ projects }) => projects.map(({ sourceDir }) => sourceDir)),
  ];
  return [...new Set(folders)]
    .filter((folder) => folder !== undefined)
    .map((folder) => ({ folder, name: dirname(folder).replace(`${PACKAGES}/`, '') }));
};

/** As React Native's Gradle plugin does it before it compiles a package. */
const generateCode = ({ name, folder }: LinkedPackage) => {
  const settings = join(folder, '..', 'package.json');
  if (!existsSync(settings)) return false;
  const { codegenConfig: config } = JSON.parse(readFileSync(settings, 'utf8'));
  if (!config || config.includesGeneratedCode) return false;

  const schema = join(output, 'schema.json');
  const toSchema = '@react-native/codegen/lib/cli/combine/combine-js-to-schema-cli.js';
  const sources = join(folder, '..', config.jsSrcsDir ?? '');
  const target = ['--outputDir', join(output, 'code'), '--libraryName', config.name];
  const javaPackage = config.android?.javaPackageName ?? 'com.facebook.fbreact.specs';
  try {
    run(['node', join(PACKAGES, toSchema), '--platform', 'android', schema, sources]);
    run([
      ...['node', join(PACKAGES, 'react-native/scripts/generate-specs-cli.js')],
      ...['--platform', 'android', '--schemaPath', schema, ...target],
      ...['--javaPackageName', javaPackage],
    ]);
  } catch (error) {
    const [, reason] = String(error).match(/^\w+Error: (.*)$/m) ?? [null, error];
    faults.add(`${name}: React Native refuses its types. ${reason}`);
  }
  return true;
};

/** React Native's Gradle plugin switches the feature on where it is applied. */
const checkBuildFields = ({ name, folder }: LinkedPackage) => {
  const file = ['build.gradle', 'build.gradle.kts'].map((each) => join(folder, each));
  const script = readFileSync(file.find(existsSync)!, 'utf8');
  const isOn = /buildConfig[ =(]*true|com\.facebook\.react['"]/.test(script);
  if (/buildConfigField/.test(script) && !isOn) {
    faults.add(`${name}: sets fields of BuildConfig without the build feature "buildConfig"`);
  }
};

/** Expo's packages bring a compiled copy of themselves, in which a patch of ours is missing. */
const checkPatches = () => {
  const { modules, configuration } = JSON.parse(
    run(['npx', 'expo-modules-autolinking', 'resolve', '--json', '-p', 'android']),
  ) as {
    modules: { packageName: string; projects: { publication?: object }[] }[];
    configuration?: { buildFromSource: string[] };
  };
  const patches = globSync('patches/*', { cwd: ROOT }).map((file) =>
    readFileSync(join(ROOT, file), 'utf8'),
  );
  for (const { packageName, projects } of modules) {
    const isCompiled =
      projects.some(({ publication }) => publication) &&
      !configuration?.buildFromSource.includes(packageName);
    if (isCompiled && patches.some((patch) => patch.includes(`/${packageName}/android/`))) {
      faults.add(`${packageName}: its patch needs an entry under "buildFromSource"`);
    }
  }
};

type Element = { $?: Record<string, string>; 'intent-filter'?: { action?: Element[] }[] };
type Elements = Record<string, Element[] | undefined>;

const PUSH = 'com.google.firebase.MESSAGING_EVENT';

/** The app's manifest must say that it replaces what a package's manifest sets otherwise. */
const checkManifest = async (packages: LinkedPackage[]) => {
  const main = await readAndroidManifestAsync(join(ROOT, 'android/app', MANIFEST));
  const [application] = main.manifest.application ?? [];
  const find = (kind: string, name?: string) =>
    kind === 'application'
      ? application
      : (application as unknown as Elements)[kind]?.find(({ $ }) => $?.['android:name'] === name);

  const compare = (owner: string, kind: string, { $: theirs = {} }: Element) => {
    const name = theirs['android:name'];
    const ours: Record<string, string | undefined> = find(kind, name)?.$ ?? {};
    const isSettled = /remove|replace/.test(ours['tools:node'] ?? '');
    const replaced = ours['tools:replace']?.split(',') ?? [];
    for (const [key, value] of Object.entries(theirs)) {
      if (!key.startsWith('android:') || isSettled || replaced.includes(key)) continue;
      if (ours[key] !== undefined && ours[key] !== value) {
        faults.add(`${owner}: its manifest has another ${key} for ${name ?? kind} than the app's`);
      }
    }
  };

  const removed = (application?.service ?? [])
    .filter(({ $ }) => ($ as Element['$'])?.['tools:node'] === 'remove')
    .map(({ $ }) => $['android:name']);
  /** The marketing service's own receiver comes with its SDK; Android tells one receiver only. */
  const checkPushes = (owner: string, { $, 'intent-filter': filters = [] }: Element) => {
    const actions = filters.flatMap(({ action = [] }) => action.map((each) => each.$));
    if (!actions.some((action) => action?.['android:name'] === PUSH)) return;
    const receiver = $?.['android:name'] ?? '';
    if (!removed.some((each) => each.endsWith(receiver))) {
      faults.add(`${owner}: its ${receiver} would take the marketing service's pushes`);
    }
  };

  for (const { name, folder } of packages) {
    const file = join(folder, MANIFEST);
    if (!existsSync(file)) continue;
    const { manifest } = (await XML.readXMLAsync({ path: file })) as {
      manifest?: { application?: (Elements & Element)[] };
    };
    for (const { $, ...kinds } of manifest?.application ?? []) {
      compare(name, 'application', { $ });
      for (const service of (kinds as Elements).service ?? []) checkPushes(name, service);
      for (const [kind, elements] of Object.entries(kinds as Elements)) {
        for (const element of elements ?? []) compare(name, kind, element);
      }
    }
  }
};

const checkProject = async (title: string, settings: Record<string, string>) => {
  run(['npx', 'expo', 'prebuild', '-p', 'android', '--no-install', '--clean'], settings);
  const packages = findLinkedPackages(settings);
  const generated = packages.filter(generateCode).length;
  packages.forEach(checkBuildFields);
  await checkManifest(packages);
  console.log(
    `Project ${title}: generated, with ${packages.length} packages; their manifests and build` +
      ` fields compared, code generated for ${generated} of them`,
  );
};

try {
  const client = { client_info: { android_client_info: { package_name: 'com.quaymart.app' } } };
  writeFileSync(servicesFile, JSON.stringify({ project_info: {}, client: [client] }));

  run(['npx', 'expo', 'export', '-p', 'android', '--output-dir', join(output, 'bundle')]);
  console.log('Bundle: compiled to bytecode');
  await checkProject('with every key', MADE_UP_KEYS);
  await checkProject('without keys', NO_KEYS);
  checkPatches();
} finally {
  rmSync(output, { recursive: true, force: true });
}

for (const fault of faults) console.error(`✗ ${fault}`);
process.exitCode = faults.size > 0 ? 1 : 0;
