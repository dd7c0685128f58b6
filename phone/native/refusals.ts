/** Native calls that a phone would reject. Each is a fault even if the app catches the error. */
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

/** Missing members that packages only probe for; reading them is no fault. */
const PROBES = new RegExp(
  [
    // `await` reads this on every value.
    'then',
    // Constants of iOS.
    'ExpoSecureStore\\.[A-Z_]+',
    'ExponentConstants\\.name',
    'ExpoDevice\\.modelId',
    'PlatformConstants\\.forceTouchAvailable',
    // Functions of iOS, which the package asks for before it calls them.
    'ExpoWebBrowser\\.dismissBrowser',
    // The SDK reads this on each of its modules, though not all of them have constants.
    'NativeRNFBTurbo\\w+\\.getConstants',
    // The package copies this into an object of its own but never calls it.
    'RNBranch\\.getShortUrl',
  ]
    .map((name) => `\\b${name}$`)
    .join('|'),
);

/** Wraps a module so that reading a member it lacks is recorded as a fault. */
export const watched = <Known extends object>(title: string, known: Known): Known =>
  new Proxy(known, {
    get: (_, name, self) => {
      const isKnown = typeof name === 'symbol' || name in known || PROBES.test(`${title}.${name}`);
      if (!isKnown) host.fault(`refused by the phone: there is no ${title}.${name}`);
      return Reflect.get(known, name, self);
    },
  });
