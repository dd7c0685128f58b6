/** What a phone refuses. It is a fault also where the app catches the error. */
import { host } from './host.ts';

const FITS: Record<string, (value: unknown) => boolean> = {
  D: (value) => typeof value === 'number',
  Z: (value) => typeof value === 'boolean',
  Double: (value) => value == null || typeof value === 'number',
  Boolean: (value) => value == null || typeof value === 'boolean',
  String: (value) => value == null || typeof value === 'string',
  Callback: (value) => value == null || typeof value === 'function',
  ReadableArray: (value) => value == null || Array.isArray(value),
  ReadableMap: (value) => value == null || typeof value === 'object',
};

/** Answers the error of a call whose arguments the native side can't take over. */
export const refusal = (title: string, types: string[], args: unknown[], least = types.length) => {
  const wrong = args.findIndex((value, at) => FITS[types[at]!]?.(value) === false);
  const reason =
    args.length < least || args.length > types.length
      ? `${args.length} arguments in place of ${types.length}`
      : wrong >= 0 && `argument ${wrong} is no ${types[wrong]}: ${JSON.stringify(args[wrong])}`;
  if (!reason) return undefined;
  host.fault(`refused by the phone: ${title}: ${reason}`);
  return new Error(`${title}: ${reason}`);
};

/** Packages look for these and go on without them. */
const PROBES = new RegExp(
  [
    // JavaScript itself, of whatever is awaited.
    'then',
    // Constants of iOS.
    'ExpoSecureStore\\.[A-Z_]+',
    'ExponentConstants\\.name',
    'ExpoDevice\\.modelId',
    'PlatformConstants\\.forceTouchAvailable',
    // Functions of iOS, which the package asks for before it calls them.
    'ExpoWebBrowser\\.dismissBrowser',
    // Of every module of this service; not all have constants.
    'NativeRNFBTurbo\\w+\\.getConstants',
    // Taken over into an object of the package, where nobody calls it.
    'RNBranch\\.getShortUrl',
  ]
    .map((name) => `\\b${name}$`)
    .join('|'),
);

/** Tells when something is asked for that this lacks. */
export const watched = <Known extends object>(title: string, known: Known): Known =>
  new Proxy(known, {
    get: (_, name, self) => {
      const isKnown = typeof name === 'symbol' || name in known || PROBES.test(`${title}.${name}`);
      if (!isKnown) host.fault(`refused by the phone: there is no ${title}.${name}`);
      return Reflect.get(known, name, self);
    },
  });
