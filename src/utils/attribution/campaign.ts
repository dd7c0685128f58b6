import { gunzipSync, strFromU8 } from 'fflate';

import { loggers } from '../logging';
import { isRecord, type UnknownRecord } from '../search/bodyParams';
import { percentDecode } from '../search/webSearchPath';

const UTM_PARAM_NAMES = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_term', 'utm_content'];
const EVENT_PARAM_NAMES = [
  'gclid',
  'fbclid',
  'ttclid',
  'gbraid',
  'wbraid',
  'gad_source',
  'gad_campaignid',
  // Two keys: the first with a capital i, the second with a small L.
  'cto_pId',
  'cto_pld',
];
const EMBEDDED_URL_PARAM_NAMES = [
  'adurl',
  'url',
  'u',
  'redirect',
  'redirect_url',
  'redirect_uri',
  'target',
  'target_url',
  'dest',
  'destination',
  'link',
  'link_url',
  'deeplink',
  'deep_link',
  'deep_link_url',
];
const REFERRER_PARAM_NAME = '_branch_referrer';
/** The size limit for decompressed referrer data, since links are untrusted. */
const MAX_REFERRER_BYTES = 64 * 1024;

type Params = Record<string, string>;

/** What a link says of the advertisement that it stood in. Nothing in it is empty. */
export interface AttributionData {
  utmParams: Params;
  /** Click identifiers of advertising networks. */
  eventParams: Params;
  /** When it was kept. */
  timestamp?: string;
}

const NOTHING: AttributionData = { utmParams: {}, eventParams: {} };

export const hasCampaign = ({ utmParams }: AttributionData): boolean =>
  Object.values(utmParams).some(Boolean);

export const hasData = (attribution: AttributionData | null): attribution is AttributionData =>
  attribution !== null &&
  (hasCampaign(attribution) || Object.values(attribution.eventParams).some(Boolean));

export const mergeAttributionData = (
  base: AttributionData,
  extra: AttributionData,
): AttributionData => ({
  utmParams: { ...base.utmParams, ...extra.utmParams },
  eventParams: { ...base.eventParams, ...extra.eventParams },
});

const collect = (read: (name: string) => string): AttributionData => {
  const pick = (names: string[]): Params =>
    Object.fromEntries(names.map((name) => [name, read(name)]).filter(([, value]) => value));
  return { utmParams: pick(UTM_PARAM_NAMES), eventParams: pick(EVENT_PARAM_NAMES) };
};

/** The parameter's last value, decoded once more because advertisers' tools encode twice. */
const readParam = (params: URLSearchParams, name: string): string =>
  percentDecode(params.getAll(name).filter(Boolean).at(-1) ?? '');

const paramsOf = (link: string): URLSearchParams => {
  try {
    return new URL(link).searchParams;
  } catch {
    // The error is not logged, because its message would contain the link.
    loggers.firebase.error('Error extracting UTM params from URL');
    return new URLSearchParams();
  }
};

export const extractUTMFromQueryString = (query: string): AttributionData => {
  const params = new URLSearchParams(query);
  return collect((name) => readParam(params, name));
};

export const extractUTMFromURL = (link: string): AttributionData => {
  const params = paramsOf(link);
  return collect((name) => readParam(params, name));
};

const textOf = (value: unknown): string =>
  ['string', 'number', 'boolean'].includes(typeof value) ? percentDecode(String(value)) : '';

/** Reads the link service's record, whose own names stand in for missing campaign names. */
export const extractUTMFromBranchParams = (record: UnknownRecord): AttributionData => {
  const tags = record['~tags'];
  const fallbacks: Params = {
    utm_campaign: textOf(record['~campaign']),
    utm_source: textOf(record['~channel']),
    utm_medium: textOf(record['~feature']),
    utm_content: Array.isArray(tags) ? tags.map(textOf).filter(Boolean).join() : '',
  };
  return collect((name) => textOf(record[name]) || (fallbacks[name] ?? ''));
};

const unpack = (value: string): string => {
  const base64 = value.replaceAll('-', '+').replaceAll('_', '/');
  const padded = base64.padEnd(Math.ceil(base64.length / 4) * 4, '=');
  const bytes = Uint8Array.from(atob(padded), (character) => character.charCodeAt(0));
  const isPacked = bytes[0] === 0x1f && bytes[1] === 0x8b;
  const plain = isPacked ? gunzipSync(bytes, { out: new Uint8Array(MAX_REFERRER_BYTES) }) : bytes;
  return strFromU8(plain).trim();
};

const parseRecord = (text: string): UnknownRecord | undefined => {
  try {
    const record: unknown = JSON.parse(text);
    return isRecord(record) ? record : undefined;
  } catch {
    return undefined;
  }
};

/** The link service appends a record, a link or a query to the links that it passes on. */
const readReferrer = (value: string): AttributionData => {
  try {
    const text = unpack(value);
    const record = parseRecord(text);
    if (record) return extractUTMFromBranchParams(record);
    return text.includes('://') ? extractUTMFromURL(text) : extractUTMFromQueryString(text);
  } catch {
    return NOTHING;
  }
};

/** The first link embedded in the query that carries attribution data. */
const findEmbeddedLink = (params: URLSearchParams) => {
  for (const name of EMBEDDED_URL_PARAM_NAMES) {
    const link = readParam(params, name).trim().replace(/^\/\//, 'https://');
    const attribution = /^(https?:\/\/|quaymart:)/.test(link) ? extractUTMFromURL(link) : NOTHING;
    if (hasData(attribution)) return { link, attribution };
  }
  return undefined;
};

export interface Finding {
  attribution: AttributionData;
  /** The link that named the campaign, or the one that was asked about. */
  link: string;
  /** How it was found, as analytics are told. */
  details: Params;
}

/** Looks through a link for its campaign, as far as that goes without the network. */
export const findAttribution = (link: string): Finding => {
  const own = extractUTMFromURL(link);
  if (hasCampaign(own)) return { attribution: own, link, details: {} };

  const params = paramsOf(link);
  const referrer = readReferrer(readParam(params, REFERRER_PARAM_NAME));
  const attribution = mergeAttributionData(own, referrer);
  const details: Params = hasData(referrer)
    ? { attribution_source: 'branch_referrer', branch_referrer_extracted: 'true' }
    : {};
  const embedded = hasCampaign(attribution) ? undefined : findEmbeddedLink(params);
  if (!embedded) return { attribution, link, details };

  const merged = mergeAttributionData(attribution, embedded.attribution);
  if (!hasCampaign(merged)) return { attribution: merged, link, details };
  return {
    attribution: merged,
    link: embedded.link,
    details: { attribution_source: 'url_embedded', embedded_url_extracted: 'true', ...details },
  };
};
