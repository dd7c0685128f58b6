/*
 * Checks how a campaign is read from a link without the network: from its own parameters, from the
 * link service's referrer or from an embedded link. Each row goes through the same search and
 * checks the values, the link that is named and the source that is told.
 */
import { gzipSync } from 'node:zlib';

import { findAttribution } from './campaign';

const SITE = 'https://www.quaymart.example/boats/';
/**
 * base64url has no padding and uses other signs than base64, so the reader must restore both.
 */
const referrer = (data: Buffer | string) =>
  `${SITE}?_branch_referrer=${Buffer.from(data).toString('base64url')}`;

// A row holds its name, the link, the expected utm_source and what else differs; the link found is
// the given one by default.
test.each<[string, string, string?, { source?: string; content?: string; link?: string }?]>([
  ['the last value that is not empty', `${SITE}?utm_source=a&utm_source=b&utm_source=`, 'b'],
  ['a value that was encoded twice', `${SITE}?utm_source=a%2520b`, 'a b'],
  ['a value that is no encoding', `${SITE}?utm_source=100%25`, '100%'],
  [
    'a packed record of the link service',
    referrer(gzipSync(JSON.stringify({ '~channel': 'ads', '~tags': ['x', 7] }))),
    'ads',
    { source: 'branch_referrer', content: 'x,7' },
  ],
  ['a plain query', referrer('utm_source=x&utm_medium=y'), 'x', { source: 'branch_referrer' }],
  [
    'a link inside the link',
    `${SITE}?url=%2F%2Fads.example%2Fa%3Futm_source%3Dx`,
    'x',
    { source: 'url_embedded', link: 'https://ads.example/a?utm_source=x' },
  ],
  ['its own campaign first', `${SITE}?utm_source=own&url=https://a.example?utm_source=x`, 'own'],
  ['nothing in a broken referrer', `${SITE}?_branch_referrer=%25%25`, undefined],
  ['nothing in a half packed one', referrer(Buffer.from([0x1f, 0x8b, 1])), undefined],
])('reads %s', (_case, url, utmSource, { source, content, link = url } = {}) => {
  const found = findAttribution(url);
  expect(found.attribution.utmParams).toMatchObject({
    ...(utmSource && { utm_source: utmSource }),
    ...(content && { utm_content: content }),
  });
  // The match above checks no source when none is expected, so this proves that it is absent.
  expect(found.attribution.utmParams.utm_source).toBe(utmSource);
  expect([found.link, found.details.attribution_source]).toEqual([link, source]);
});
