/**
 * Reads what the phone's native side offers, out of the packages' own Android sources, so that the
 * played one refuses what a phone refuses: unknown modules and methods, wrong counts and types.
 */
import { existsSync, globSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

import { PACKAGES } from '../scripts/androidProject.ts';

/**
 * What a caller must pass to one method. A Promise parameter is not among the args of a legacy
 * method; it shows in the kind instead.
 */
export interface Method {
  /** Java types: D number, Z boolean, a capital name for what may be null. */
  args: string[];
  kind: 'void' | 'promise' | 'sync';
}
export interface ExpoFunction {
  isAsync: boolean;
  /** Java types; none if they are unknown. */
  args?: string[];
  /** How many must be given. */
  least: number;
}
export interface ExpoView {
  props: string[];
  events: string[];
  functions: string[];
}
interface ExpoModule {
  functions: Record<string, ExpoFunction>;
  constants: string[];
  /** Members by class; static ones are named `static …`, properties begin with a dot. */
  classes: Record<string, Record<string, ExpoFunction>>;
  views: Record<string, ExpoView>;
}
/**
 * One object that the readers below fill in place. The modules come from specs and legacy sources,
 * and expo from Kotlin definitions.
 */
export interface NativeApi {
  modules: Record<string, Record<string, Method>>;
  expo: Record<string, ExpoModule>;
  /** The constants of legacy modules, which are also properties of the module itself. */
  constants: Record<string, Record<string, string>>;
  components: string[];
  flags: Record<string, boolean | number>;
}

/**
 * Turns the generator's annotation names into the types that args hold. Number types of every sort
 * become D, and a name that is absent here ends up as ReadableMap in javaType.
 */
const JAVA: Record<string, string> = {
  NumberTypeAnnotation: 'D',
  DoubleTypeAnnotation: 'D',
  FloatTypeAnnotation: 'D',
  Int32TypeAnnotation: 'D',
  NumberLiteralTypeAnnotation: 'D',
  BooleanTypeAnnotation: 'Z',
  StringTypeAnnotation: 'String',
  StringLiteralTypeAnnotation: 'String',
  StringLiteralUnionTypeAnnotation: 'String',
  ArrayTypeAnnotation: 'ReadableArray',
  FunctionTypeAnnotation: 'Callback',
  ArrayBufferTypeAnnotation: 'ArrayBuffer',
  ReservedTypeAnnotation: 'D',
  MixedTypeAnnotation: 'Any',
  AnyTypeAnnotation: 'Any',
};

/** As React Native's generator describes a type. */
interface Annotation {
  type: string;
  typeAnnotation: Annotation;
  /**
   * The type that the members of an enumeration or a union share. Without it javaType answers Any.
   */
  memberType?: string;
}
interface Parameter {
  optional?: boolean;
  typeAnnotation: Annotation;
}
interface Schema {
  type: 'Component' | 'NativeModule';
  components: object;
  moduleName: string;
  spec: { methods: { name: string; typeAnnotation: Annotation & MethodType }[] };
}
interface MethodType {
  typeAnnotation: MethodType;
  params: Parameter[];
  returnTypeAnnotation: Annotation;
}

/**
 * A nullable annotation wraps the real one, so it is opened first. An optional or nullable number
 * goes from D to Double and a boolean from Z to Boolean, because the primitive types can't hold
 * null. Other types, such as String, keep their name.
 */
const javaType = ({ optional, typeAnnotation }: Parameter): string => {
  const isNullable = typeAnnotation.type === 'NullableTypeAnnotation';
  const { type, memberType = '' } = isNullable ? typeAnnotation.typeAnnotation : typeAnnotation;
  const isOneOfMany = /^(EnumDeclaration|UnionTypeAnnotation)$/.test(type);
  const java = isOneOfMany ? (JAVA[memberType] ?? 'Any') : (JAVA[type] ?? 'ReadableMap');
  return optional || isNullable ? ({ D: 'Double', Z: 'Boolean' }[java] ?? java) : java;
};

/**
 * A return type other than these two makes the method sync, since its value is handed back
 * directly.
 */
const KINDS: Record<string, Method['kind']> = {
  VoidTypeAnnotation: 'void',
  PromiseTypeAnnotation: 'promise',
};

/** Modules whose types React Native's generator reads. */
const readSpecs = (
  folders: string[],
  api: NativeApi,
  isThere = (_name: string, _type: string) => true,
) => {
  // The generator is loaded with a require made for this module, as ES modules have none of their
  // own.
  const { combineSchemasInFileList } = createRequire(import.meta.url)(
    '@react-native/codegen/lib/cli/combine/combine-js-to-schema.js',
  );
  const { modules } = combineSchemasInFileList(folders, 'android', null) as {
    modules: Record<string, Schema>;
  };
  for (const [type, schema] of Object.entries(modules)) {
    if (schema.type === 'Component') api.components.push(...Object.keys(schema.components));
    // One run can return components and modules alike. Components are all kept, while a native
    // module must also pass isThere, which accepts everything by default.
    if (schema.type !== 'NativeModule' || !isThere(schema.moduleName, type)) continue;
    const methods = (api.modules[schema.moduleName] ??= {});
    for (const { name, typeAnnotation } of schema.spec.methods) {
      // A method's type may be wrapped in one more annotation, for instance when it is nullable;
      // the inner one holds the parameters.
      const { params, returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
      const kind = KINDS[returnTypeAnnotation.type] ?? 'sync';
      methods[name] = { args: params.map(javaType), kind };
    }
  }
};

/**
 * A line comment must stand at the start of a line or after white space, so the two slashes inside
 * a quoted web address survive.
 */
const withoutComments = (text: string) =>
  text.replace(/\/\*[\s\S]*?\*\//g, '').replace(/(^|\s)\/\/.*$/gm, '$1');

/** From an opening bracket to its partner. */
const block = (text: string, start: number) => {
  // The start must point at an opening brace or parenthesis. Only brackets of that same sort are
  // counted, and those in double quotes are passed over. For "f(a, (b)) {" with start 1 the result
  // is "a, (b)". If the partner is missing, all the remaining text is returned.
  const open = text[start]!;
  const close = { '{': '}', '(': ')' }[open]!;
  let depth = 0;
  let isText = false;
  for (let at = start; at < text.length; at++) {
    if (text[at] === '"' && text[at - 1] !== '\\') isText = !isText;
    if (isText) continue;
    if (text[at] === open) depth++;
    if (text[at] === close && --depth === 0) return text.slice(start + 1, at);
  }
  return text.slice(start + 1);
};

/**
 * Splits at commas outside brackets: "a: Map<String, Int>, b: Int" gives two parts, not three. An
 * empty list gives no parts, because blank ones are filtered out.
 */
const splitArgs = (text: string) => {
  const parts: string[] = [''];
  let depth = 0;
  for (const letter of text) {
    if ('<({'.includes(letter)) depth++;
    if ('>)}'.includes(letter)) depth--;
    if (letter === ',' && depth === 0) parts.push('');
    else parts[parts.length - 1] += letter;
  }
  return parts.map((part) => part.trim()).filter(Boolean);
};

const JAVA_WORDS: Record<string, string> = {
  ...{ double: 'D', int: 'D', float: 'D', boolean: 'Z' },
  ...{ Double: 'Double', Boolean: 'Boolean', Integer: 'Double', Float: 'Double' },
};
const javaWord = (parameter: string) => {
  const [type] = parameter
    .replace(/@\w+(\([^)]*\))?\s*/g, '')
    .replace(/\bfinal\s+/, '')
    .split(/\s+/);
  return JAVA_WORDS[type!] ?? type!;
};
const KOTLIN_WORDS: Record<string, string> = {
  ...{ Int: 'D', Double: 'D', Float: 'D', Boolean: 'Z' },
  ...{ 'Double?': 'Double', 'Boolean?': 'Boolean', 'Int?': 'Double', 'Float?': 'Double' },
};
/** The type of a parameter in a Kotlin declaration. */
const kotlinType = (parameter: string) => {
  // Kotlin puts the type between the colon and a default value. "size: Int? = null" is cut down to
  // "Int?" and becomes Double. Other types just lose their question mark, so "String?" becomes
  // String.
  const type = parameter.replace(/^.*?:\s*/, '').replace(/\s*=.*$/, '');
  return KOTLIN_WORDS[type] ?? type.replace('?', '');
};

/** `constants.put(NAME, VALUE)`: texts, constants of the same file or names of an enumeration. */
const readConstants = (text: string) => {
  const texts = Object.fromEntries(
    [...text.matchAll(/\b(\w+)\s*=\s*"([^"]*)"/g)].map(([, name, value]) => [name, value]),
  );
  // Resolves a word by the file's own text constants, then as a quoted text, then as the name
  // before getName(). Anything else gives undefined, and the filter below drops that pair rather
  // than record a wrong value.
  const said = (word = '') =>
    texts[word] ?? /^"(.*)"$|(\w+)\.getName\(\)$/.exec(word)?.slice(1).join('');
  return Object.fromEntries(
    [...text.matchAll(/constants\.put\(\s*([\w."]+)\s*,\s*([\w.()"]+)\s*\);/g)]
      .map(([, name, value]) => [said(name), said(value)])
      .filter((pair): pair is [string, string] => !pair.includes(undefined)),
  );
};

/** Reads a legacy native module: its methods annotated with `@ReactMethod`. */
const readJava = (file: string, api: NativeApi) => {
  const text = withoutComments(readFileSync(file, 'utf8'));
  if (!text.includes('@ReactMethod')) return;
  const isKotlin = file.endsWith('.kt');
  // Finds the name in a Java body with return as well as in Kotlin's short form with an equals
  // sign. A file whose name can't be found is skipped.
  const [, said] = text.match(/getName\(\)[^{=]*(?:\{\s*return|=)\s*("[^"]+"|[\w.]+)/) ?? [];
  if (!said) return;
  // For a name like Companion.NAME the last part is looked up among the assignments in the same
  // file. If no text is assigned to it there, the constant's own name serves as the module's name.
  const constant = said.split('.').pop()!;
  const name = said.startsWith('"')
    ? said.slice(1, -1)
    : (text.match(new RegExp(`\\b${constant}\\b[^=\\n]*=\\s*"([^"]+)"`))?.[1] ?? constant);
  // If the module has a JavaScript spec, the types from that spec are used instead.
  if (api.modules[name] && Object.keys(api.modules[name]!).length > 0) return;
  api.constants[name] = readConstants(text);
  const methods: Record<string, Method> = (api.modules[name] ??= {});
  const pattern = isKotlin
    ? /@ReactMethod(\([^)]*\))?[^{]*?fun\s+(\w+)\s*\(/g
    : /@ReactMethod(\([^)]*\))?[^{;]*?\b(\w+)\s*\(/g;
  for (const match of text.matchAll(pattern)) {
    // The match ends with the opening parenthesis, so its last character is where block has to
    // start.
    const declared = splitArgs(block(text, match.index + match[0].length - 1));
    const types = declared.map(isKotlin ? kotlinType : javaWord);
    // JavaScript doesn't pass the promise, so it is not counted as an argument, but its presence
    // decides the kind. "add(double a, Promise promise)" gives the args D and the kind promise.
    // Callbacks do stay in the list.
    const args = types.filter((type) => !/^Promise\b/.test(type));
    const isSync = /isBlockingSynchronousMethod/.test(match[1] ?? '');
    const kind = types.some((type) => /^Promise\b/.test(type))
      ? 'promise'
      : isSync
        ? 'sync'
        : 'void';
    methods[match[2]!] = { args, kind };
  }
  // This method is usually overridden without the annotation, so the pattern above would miss it.
  if (/getConstants\(\)/.test(text)) methods.getConstants = { args: [], kind: 'sync' };
};

/**
 * Reads functions whose body is a lambda. For AsyncFunction("open") { url: String, mode: Int? -> …
 * } the args are String and Double, and least is 1. The word boundary in the pattern keeps
 * Function from matching inside AsyncFunction or StaticFunction.
 */
const expoFunctions = (text: string, kinds = 'Function|AsyncFunction') => {
  const functions: Record<string, ExpoFunction> = {};
  const pattern = new RegExp(
    `\\b(${kinds})\\s*(?:<[^(]*>)?\\(\\s*"(\\w+)"[^)]*\\)\\s*(?:Coroutine\\s*)?\\{`,
    'g',
  );
  for (const match of text.matchAll(pattern)) {
    const body = block(text, match.index + match[0].length - 1);
    // The parameters are what stands before the first arrow. A body with another bracket or sign
    // ahead of its arrow has no such head, and the function then counts as taking no arguments.
    const [head = ''] = /^[\s\w:<>,?.*()@"=]*?->/.exec(body) ?? [];
    const args = splitArgs(head.replace(/->$/, '')).filter(
      (each) => each.includes(':') && !/:\s*Promise$/.test(each),
    );
    // The last parameter that can't be null sets the minimum, so a nullable one in front of it
    // must still be given: "a: Int?, b: String" needs 2.
    functions[match[2]!] = {
      isAsync: match[1]!.endsWith('AsyncFunction'),
      args: args.map(kotlinType),
      least: args.findLastIndex((each) => !each.endsWith('?')) + 1,
    };
  }
  // Functions given as method references: their arguments aren't checked.
  for (const [, kind, name] of text.matchAll(
    /\b(Function|AsyncFunction)\s*(?:<[^(]*>)?\(\s*"(\w+)"\s*,\s*[\w:]+::?\w+/g,
  )) {
    // An entry read from a lambda above is kept, since it knows its arguments.
    functions[name!] ??= { isAsync: kind === 'AsyncFunction', least: 0 };
  }
  return functions;
};

/** Reads an Expo module written with annotations: `@ExpoModule` and `@JS` members. */
const readMarked = (text: string, api: NativeApi) => {
  const [, name] = /@ExpoModule\("(\w+)"\)/.exec(text) ?? [];
  if (!name) return;
  const functions: Record<string, ExpoFunction> = {};
  for (const match of text.matchAll(/@JS\b(?:\([^)]*\))?[^{=]*?(suspend\s+)?fun\s+(\w+)\s*\(/g)) {
    const args = splitArgs(block(text, match.index + match[0].length - 1));
    // Here a default value also makes a parameter optional: "a: String, b: Int = 3" needs only 1.
    const least = args.findLastIndex((each) => !/\?$|=/.test(each)) + 1;
    // With annotations there is no separate word for asynchronous functions; the suspend modifier
    // tells them apart.
    functions[match[2]!] = { isAsync: Boolean(match[1]), args: args.map(kotlinType), least };
  }
  const constants = [...text.matchAll(/@JS\s+(?:@[\w:]+(?:\([^)]*\))?\s+)*val\s+(\w+)/g)].map(
    ([, each]) => each!,
  );
  api.expo[name] = { functions, constants, classes: {}, views: {} };
};

/**
 * Collects the quoted words in the parentheses of each such call: Events("onOpen", "onClose")
 * gives both names. The second argument is part of a pattern, so "Constants?" finds Constant as
 * well as Constants.
 */
const names = (text: string, what: string) =>
  [...text.matchAll(new RegExp(`\\b${what}\\s*(?:<[^(]*>)?\\(([^)]*)\\)`, 'g'))].flatMap(
    ([, list]) => [...list!.matchAll(/"(\w+)"/g)].map(([, name]) => name!),
  );

const readKotlin = (file: string, api: NativeApi) => {
  const text = withoutComments(readFileSync(file, 'utf8'));
  readMarked(text, api);
  // A file can hold several definitions, and each is recorded under its own name.
  for (const match of text.matchAll(/\bModuleDefinition\s*\{/g)) {
    const body = block(text, match.index + match[0].length - 1);
    const [, said = ''] = /\bName\(\s*("[^"]+"|\w+)\s*\)/.exec(body) ?? [];
    // A name given as a constant is declared outside the definition, so the whole file is searched
    // for it and not just the body.
    const constant = new RegExp(`\\b${said}\\b\\s*(?::\\s*String)?\\s*=\\s*"([^"]+)"`);
    const name = said.startsWith('"') ? said.slice(1, -1) : (constant.exec(text)?.[1] ?? said);
    if (!name) continue;
    const classes: Record<string, Record<string, ExpoFunction>> = {};
    const views: Record<string, ExpoView> = {};
    // What is left after the blocks of classes and views are cut out. Without this their functions
    // and properties would also be listed as the module's own.
    let rest = body;
    for (const inner of body.matchAll(/\b(Class|View)\s*(?:<[^(]*>)?\(([^)]*)\)\s*\{/g)) {
      const content = block(body, inner.index + inner[0].length - 1);
      rest = rest.replace(content, '');
      // A quoted title wins over the class: Class("Blob", Other::class) is filed as Blob, while
      // Class(Other::class) is filed as Other.
      const [, title = ''] = /"(\w+)"/.exec(inner[2]!) ?? /(\w+)::class/.exec(inner[2]!) ?? [];
      if (inner[1] === 'Class') {
        // The object itself comes first, but JavaScript does not pass it.
        const own = Object.entries(expoFunctions(content)).map(([key, each]) => [
          key,
          { ...each, args: each.args?.slice(1), least: Math.max(0, each.least - 1) },
        ]);
        const general = Object.entries(
          expoFunctions(content, 'StaticFunction|StaticAsyncFunction'),
        );
        // The prefix lets a static function and one of the object share a name without replacing
        // each other.
        classes[title] = Object.fromEntries([
          ...own,
          ...general.map(([key, each]) => [`static ${key}`, each]),
        ]);
        for (const each of names(content, 'Property'))
          classes[title]![`.${each}`] = { isAsync: false, least: 0 };
      } else {
        // A view's name is read from inside its own block, not from the class given to View(…).
        const [, own] = /\bName\(\s*"(\w+)"/.exec(content) ?? [];
        views[own ?? ''] = {
          props: [
            ...names(content, 'Prop'),
            ...[...content.matchAll(/"(\w+)"\s+to\s+/g)].map(([, each]) => each!),
          ],
          events: names(content, 'Events'),
          functions: Object.keys(expoFunctions(content)),
        };
      }
    }
    // A later definition of the same name replaces this one entirely. Constants are gathered in
    // several ways, from quoted names and from pairs written with "to", so the same one can be
    // listed twice.
    api.expo[name] = {
      functions: expoFunctions(rest),
      constants: [
        ...names(rest, 'Constants?'),
        ...names(rest, 'Property'),
        ...[...rest.matchAll(/Constants\s*[({][\s\S]*?[)}]\s*\n/g)].flatMap(([list]) =>
          [...list.matchAll(/"(\w+)"\s+to/g)].map(([, each]) => each!),
        ),
      ],
      classes,
      views,
    };
  }
};

/** `folders`: the Android projects that Gradle links. */
export const readNativeApi = (folders: string[]): NativeApi => {
  const api: NativeApi = { modules: {}, expo: {}, constants: {}, components: [], flags: {} };
  const core = join(PACKAGES, 'react-native');
  const sources = globSync(join(core, 'ReactAndroid/src/main/java/**/*.{java,kt}'));
  // A mention of NativeFooSpec in the Android sources puts NativeFoo in this set, which is
  // compared with the types that the generator reports.
  const onAndroid = new Set(
    sources.flatMap((file) => readFileSync(file, 'utf8').match(/\bNative\w+(?=Spec\b)/g) ?? []),
  );
  const defaults = sources.filter((file) =>
    /ReactNative(NewArchitecture)?FeatureFlagsDefaults.kt$/.test(file),
  );
  // A flag found in more than one file takes the value read last. After the reversal that is the
  // one from the file that globSync listed first.
  const flags = defaults
    .reverse()
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');
  for (const [, name, value] of flags.matchAll(/fun (\w+)\(\): \w+ = ([\w.-]+)/g)) {
    // Parsing as JSON turns true and false into booleans and digits into numbers; any other word
    // would throw here.
    api.flags[name!] = JSON.parse(value!);
  }
  // Those written in C++ have no Java side.
  const isThere = (name: string, type: string) => name.endsWith('Cxx') || onAndroid.has(type);
  readSpecs([join(core, 'src')], api, isThere);
  // Each package.json is looked for beside the Android folder, in its parent. A package without
  // that file or without a codegenConfig adds nothing, and one that names no source folder is read
  // from its root.
  const specs = folders.flatMap((folder) => {
    const file = join(dirname(folder), 'package.json');
    const { codegenConfig } = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
    return codegenConfig ? [join(dirname(folder), codegenConfig.jsSrcsDir ?? '')] : [];
  });
  readSpecs(specs, api);
  // This has to follow both calls of readSpecs, because readJava leaves a module alone if its
  // methods are already known from a spec.
  for (const file of folders.flatMap((each) => globSync(join(each, 'src/main/**/*.{java,kt}')))) {
    readJava(file, api);
    readKotlin(file, api);
  }
  return api;
};
