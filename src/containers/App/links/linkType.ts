/*
 * Parses a link's text and sorts it by protocol first, then by host, into one of the kinds that
 * decide its handler.
 */
import { LINK_TYPE } from '@/constants/platform';
import { setting } from '@/platform/settings';

export type LinkType = (typeof LINK_TYPE)[keyof typeof LINK_TYPE];

const SHORT_LINK_HOST_SUFFIXES = setting('SHORT_LINK_HOST_SUFFIXES').split(',');

/** Parsers lower the host's case for web links only. */
export const parseLink = (text: string): URL =>
  new URL(text.replace(/^[^/?#]+:\/\/[^/?#]+/, (address) => address.toLowerCase()));

export const isBranchLink = ({ hostname }: URL): boolean =>
  SHORT_LINK_HOST_SUFFIXES.some((suffix) => hostname.endsWith(suffix));

export const linkTypeFromUrl = (link: URL): LinkType => {
  if (link.protocol === 'quaymart:') return LINK_TYPE.DEEP_LINK;
  if (link.protocol !== 'https:') return LINK_TYPE.UNDEFINED;
  // The whole host is compared before the short-link suffixes are tried, so a host that fits both
  // is a marketing link.
  if (link.hostname === setting('MARKETING_LINK_HOST')) return LINK_TYPE.ITERABLE_LINK;
  return isBranchLink(link) ? LINK_TYPE.DYNAMIC_LINK : LINK_TYPE.UNIVERSAL_LINK;
};
