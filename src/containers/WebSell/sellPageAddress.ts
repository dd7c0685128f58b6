/*
 * Builds and checks the address of the selling page and the script call that updates it later. On
 * both ways to the page, entry goes through the same resolver, so a value outside FSBO_ENTRY is
 * left out of both.
 */
import { FSBO_ENTRY } from '@/constants/sell';

type FsboEntry = (typeof FSBO_ENTRY)[keyof typeof FSBO_ENTRY];

/** What the page learns of the user. */
export interface Attribution {
  entry?: string;
  /** "1" for somebody who sells here already. */
  fs: '0' | '1';
}

const ENTRIES: readonly string[] = Object.values(FSBO_ENTRY);

/**
 * Strips everything but ASCII letters, digits and underscores, then returns the matching constant
 * and not the cleaned text.
 */
export const resolveFsboEntryParam = (value = ''): FsboEntry | undefined =>
  ENTRIES.find((entry) => entry === value.replace(/\W/g, '')) as FsboEntry | undefined;

export const isValidUrl = (text: string): boolean => {
  try {
    // Relative text such as "sell" makes the URL constructor throw, which counts as invalid. The
    // protocol comes back in lower case and with its colon, so the list has to be written that
    // way.
    return ['http:', 'https:', 'about:'].includes(new URL(text.trim()).protocol);
  } catch {
    return false;
  }
};

/** The setting may be stored encoded. */
export const decodeFsboEnvUrl = (text: string): string => {
  // Throws on a malformed percent sequence such as "%zz", so the caller has to catch, as
  // buildAddress does.
  const decoded = decodeURIComponent(text);
  return isValidUrl(decoded) ? decoded : text;
};

export const buildFsboWebViewUrl = (address: string, { entry, fs }: Attribution): string => {
  const url = new URL(address);
  const known = resolveFsboEntryParam(entry);
  // An unknown entry leaves one that is already in the address untouched, while fs is set in every
  // case.
  if (known) url.searchParams.set('entry', known);
  url.searchParams.set('fs', fs);
  return url.toString();
};

/** Injected into the page: updates the attribution in its URL without a reload. */
export const FSBO_ATTRIBUTION_BRIDGE_SCRIPT = `
window.__qmUpdateFsboAttribution = function (payload) {
  try {
    var url = new URL(window.location.href);
    if (payload.entry) url.searchParams.set('entry', payload.entry);
    if (payload.fs) url.searchParams.set('fs', payload.fs);
    window.history.replaceState(window.history.state, '', url.toString());
  } catch (error) {}
};
true;`;

/**
 * The check before the call makes it do nothing on a page where the function is not defined.
 * JSON.stringify leaves out an undefined entry, so the bridge then keeps the one in the URL.
 */
export const buildFsboAttributionUpdateCall = ({ entry, fs }: Attribution): string =>
  `window.__qmUpdateFsboAttribution && window.__qmUpdateFsboAttribution(${JSON.stringify({
    fs,
    entry: resolveFsboEntryParam(entry),
  })}); true;`;
