/**
 * Finds what would stop the Android build, as far as that shows without an Android SDK: the bundle,
 * the native project with and without the services' keys, and each package that goes into it.
 */
import { existsSync, globSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { AndroidConfig, XML } from 'expo/config-plugins';

import {
  KEYS,
  type LinkedPackage,
  PACKAGES,
  ROOT,
  findLinkedPackages,
  run,
} from './androidProject.ts';
import { buildAndroidApp } from './buildApp.ts';

const { readAndroidManifestAsync } = AndroidConfig.Manifest;

/**
 * The same path holds below the app's folder and below a package's Android folder.
 */
const MANIFEST = join('src', 'main', 'AndroidManifest.xml');
/**
 * Holds the services file and what codegen writes, until the `finally` below removes it.
 */
const output = mkdtempSync(join(tmpdir(), 'quaymart-android-'));
const servicesFile = join(output, 'google-services.json');

/**
 * Checks add a fault and carry on, so one run can report several. A set, because the project is
 * checked twice and the same fault would otherwise appear twice.
 */
const faults = new Set<string>();

/** Runs codegen for a package, as React Native's Gradle plugin does before compiling it. */
const generateCode = ({ name, folder }: LinkedPackage) => {
  // `folder` is the Android project, so the package's own settings are expected one level up.
  const settings = join(folder, '..', 'package.json');
  if (!existsSync(settings)) return false;
  const { codegenConfig: config } = JSON.parse(readFileSync(settings, 'utf8'));
  if (!config || config.includesGeneratedCode) return false;

  // Each package overwrites this file, which works because `run` blocks and the packages take
  // turns.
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
    // Picks the first line such as `TypeError: …` out of the command's long output. The leading
    // `Error:` of the text itself does not match, as the pattern wants a letter before that word.
    // Without a match, the whole error is the reason.
    const [, reason] = String(error).match(/^\w+Error: (.*)$/m) ?? [null, error];
    faults.add(`${name}: React Native refuses its types. ${reason}`);
  }
  // Also true after a fault: the result only feeds the count of packages that needed codegen.
  return true;
};

/** `buildConfigField` needs the "buildConfig" feature, which React Native's Gradle plugin enables. */
const checkBuildFields = ({ name, folder }: LinkedPackage) => {
  const file = ['build.gradle', 'build.gradle.kts'].map((each) => join(folder, each));
  const script = readFileSync(file.find(existsSync)!, 'utf8');
  // Matches `buildConfig true` and `buildConfig = true`, but not `buildConfigField`, where an F
  // follows instead.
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
    // A `publication` marks a package that comes compiled, and an entry under `buildFromSource`
    // overrules that.
    const isCompiled =
      projects.some(({ publication }) => publication) &&
      !configuration?.buildFromSource.includes(packageName);
    // The slash in front keeps a package from matching a patch for a longer name with the same
    // ending.
    if (isCompiled && patches.some((patch) => patch.includes(`/${packageName}/android/`))) {
      faults.add(`${packageName}: its patch needs an entry under "buildFromSource"`);
    }
  }
};

/** Compiles the bundle to Hermes bytecode, as a release build does. */
const compile = async (script: string) => {
  const compiler = '@expo/metro-config/build/serializer/exportHermes.js';
  // Importing by full path reaches a file inside the package whatever its `exports` allow.
  const { buildHermesBundleAsync } = await import(join(PACKAGES, compiler));
  const code = readFileSync(script, 'utf8');
  // An error here is not collected as a fault but ends the run, after the clean-up.
  await buildHermesBundleAsync({ projectRoot: ROOT, filename: script, code, map: null });
  console.log('Bundle: compiled to bytecode');
};

/**
 * The shape of parsed XML: attributes lie under `$`, child elements in arrays under their tag's
 * name.
 */
type Element = { $?: Record<string, string>; 'intent-filter'?: { action?: Element[] }[] };
type Elements = Record<string, Element[] | undefined>;

/** The permissions that the app needs; any other that a package asks for must be blocked. */
const PERMISSIONS =
  /\.(ACCESS_COARSE_LOCATION|ACCESS_(NETWORK|WIFI)_STATE|CAMERA|INTERNET|POST_NOTIFICATIONS|RECEIVE_BOOT_COMPLETED|WAKE_LOCK|WRITE_EXTERNAL_STORAGE)$/;
const PUSH = 'com.google.firebase.MESSAGING_EVENT';

/** The app's manifest must say that it replaces what a package's manifest sets otherwise. */
const checkManifest = async (packages: LinkedPackage[]) => {
  // Written by the prebuild, which therefore has to run first.
  const main = await readAndroidManifestAsync(join(ROOT, 'android/app', MANIFEST));
  const [application] = main.manifest.application ?? [];
  const find = (kind: string, name?: string) =>
    kind === 'application'
      ? application
      : (application as unknown as Elements)[kind]?.find(({ $ }) => $?.['android:name'] === name);

  // Counts only attributes that both sides set to different values. If a package has
  // `android:allowBackup` as "true" and the app as "false", that is a fault unless the app lists
  // the attribute in `tools:replace` or settles the whole element with `tools:node`.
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
    // Compares endings because a manifest may shorten a name: `.PushService` matches the app's
    // `com.example.PushService`.
    if (!removed.some((each) => each.endsWith(receiver))) {
      faults.add(`${owner}: its ${receiver} would take the marketing service's pushes`);
    }
  };

  // With `tools:node` set to "remove", the app keeps a permission out of the merged manifest even
  // if a package asks for it.
  const blocked = ((main.manifest['uses-permission'] ?? []) as Element[])
    .filter(({ $ }) => $?.['tools:node'] === 'remove')
    .map(({ $ }) => $?.['android:name']);
  const checkPermission = (owner: string, { $ }: Element) => {
    const name = $?.['android:name'] ?? '';
    if (!PERMISSIONS.test(name) && !blocked.includes(name)) {
      faults.add(`${owner}: its permission ${name} is neither needed nor blocked`);
    }
  };

  for (const { name, folder } of packages) {
    const file = join(folder, MANIFEST);
    if (!existsSync(file)) continue;
    const { manifest } = (await XML.readXMLAsync({ path: file })) as {
      manifest?: { application?: (Elements & Element)[]; 'uses-permission'?: Element[] };
    };
    for (const each of manifest?.['uses-permission'] ?? []) checkPermission(name, each);
    // Splits the attributes of the application from its child elements, which are compared kind by
    // kind. Services are looked at twice, for pushes and for their attributes.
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
  // `--clean` writes the project anew, so nothing of the first check is left in the second.
  run(['npx', 'expo', 'prebuild', '-p', 'android', '--no-install', '--clean'], settings);
  const packages = findLinkedPackages(settings);
  // `filter` runs codegen for every package here and at the same time counts those that needed it.
  const generated = packages.filter(generateCode).length;
  packages.forEach(checkBuildFields);
  const gradleSettings = readFileSync(join(ROOT, 'android/settings.gradle'), 'utf8');
  // Being linked is not enough, since the Gradle settings can still exclude the package.
  const hasConsentService =
    packages.some(({ name }) => name.endsWith('/quaymart-consent')) &&
    !/^expoAutolinking\.exclude = .*quaymart-consent/m.test(gradleSettings);
  // The service has to be in the project exactly when its key is given.
  if (hasConsentService !== Boolean(settings.CONSENT_API_KEY)) {
    faults.add(`Project ${title}: the consent service is ${hasConsentService ? '' : 'not '}in it`);
  }
  const [activity] = globSync('android/app/src/main/java/**/MainActivity.kt', { cwd: ROOT });
  // The tests below search the source as text, so they depend on how the plugins word these lines.
  const activityCode = readFileSync(join(ROOT, activity!), 'utf8');
  const overrides = activityCode.match(/override fun \w+/g) ?? [];
  // Three overrides with two different names give 2 < 3, a fault.
  if (new Set(overrides).size < overrides.length) {
    faults.add(`Project ${title}: two plugins write the same function of the activity`);
  }
  if (activityCode.includes('initSession(') && !activityCode.includes('"branch_used", true')) {
    faults.add(`Project ${title}: the link service gets the same link at each return to the app`);
  }
  if (/isSignInReturn\(intent\)\) (return|setIntent)/.test(activityCode)) {
    faults.add(`Project ${title}: a sign-in that has to start the app anew is lost`);
  }
  await checkManifest(packages);
  console.log(
    `Project ${title}: generated, with ${packages.length} packages; their manifests and build` +
      ` fields compared, code generated for ${generated} of them`,
  );
};

try {
  const client = { client_info: { android_client_info: { package_name: 'com.quaymart.app' } } };
  // Has to exist before the first project is generated, whose settings name this path in place of
  // the one in `KEYS`.
  writeFileSync(servicesFile, JSON.stringify({ project_info: {}, client: [client] }));

  await compile(buildAndroidApp());
  await checkProject('with every key', { ...KEYS, FIREBASE_SERVICES_FILE: servicesFile });
  await checkProject('without keys', {});
  checkPatches();
} finally {
  rmSync(output, { recursive: true, force: true });
  // `expo run:android` would build this project, with the check's settings, in place of a new one.
  rmSync(join(ROOT, 'android'), { recursive: true, force: true });
}

// Reached only if nothing above threw.
for (const fault of faults) console.error(`✗ ${fault}`);
// Setting the code instead of calling `process.exit` lets pending output be written first.
process.exitCode = faults.size > 0 ? 1 : 0;
