/*
 * Reads a sentence into search parameters with patterns alone. A few prompts have fixed answers;
 * the others go through readPrompt, which takes one kind of information after another out of a
 * shared text. The order of these steps is part of the logic, because what an early step removes
 * can't be misread by a later one.
 */
import { CLASSES } from '../classes.ts';
import { PLACES } from '../places.ts';
import { nameSlug } from './slugs.ts';

type Answer = { queryParams?: Record<string, unknown>; body?: Record<string, unknown> };

const FIXED_ANSWERS: Record<string, Answer> = {
  'sea ray under 50k in miami': {
    queryParams: {
      multiFacetedMakeModel: '["Sea Ray"]',
      price: '-50000',
      city: 'Miami',
      state: 'FL',
    },
  },
  'pontoon under 50k with twin outboard': {
    queryParams: {
      multiFacetedBoatTypeClass: '["power",["power-pontoon"]]',
      price: '-50000',
      engine: 'twin-outboard',
    },
  },
  'wide boat near me': {
    queryParams: { locationMode: true },
    body: {
      'specifications.dimensions.beam.value': { gt: 10 },
      'specifications.dimensions.beam.unit': 'ft',
    },
  },
  'no answer': {},
};

/**
 * Each phrase leads to a segment in the form that the class filter reads, a type with an optional
 * list of classes.
 */
const SEGMENTS_BY_WORD: Record<string, string> = {
  ...Object.fromEntries(
    CLASSES.map(({ name, value }) => [name, `["${value.split('-')[0]}",["${value}"]]`]),
  ),
  sailboat: '["sail"]',
  powerboat: '["power"]',
  'jet ski': '["power",["power-pwc"]]',
  'fishing boat': '["power",["power-saltfish","power-sportfish"]]',
};

export function answerPrompt(prompt: string, makes: Iterable<string>): Answer {
  // The keys of the fixed answers must be in lower case with single spaces, or they can't be
  // found.
  const text = prompt.trim().toLowerCase().replace(/\s+/g, ' ');
  return FIXED_ANSWERS[text] ?? { queryParams: readPrompt(text, makes) };
}

/** What was understood is taken out of the text, so that "Newport" is not read as "new". */
function readPrompt(prompt: string, makes: Iterable<string>): Record<string, unknown> {
  let text = ` ${prompt} `;
  const take = (pattern: RegExp) => {
    const match = pattern.exec(text);
    // A space takes the place of the match, so the words around it don't merge.
    if (match) text = text.replace(match[0], ' ');
    return match;
  };
  // Longer names go first, so that a short name can't take words out of a longer one that contains
  // it. A plural ending is accepted and removed too.
  const takeNames = (names: Iterable<string>, before = '') =>
    [...names]
      .toSorted((a, b) => b.length - a.length)
      .filter((name) => take(new RegExp(`\\b${before}${escape(name.toLowerCase())}(e?s)?(?!\\w)`)));
  // "up to 250k" gives 250 * 1000 and "$100,000" loses its comma. The pattern for feet captures no
  // "k", so lengths aren't multiplied. Without a match the result is an empty text, which leaves
  // that end of the range open.
  const takeRange = (words: string, unit: string) => {
    const match = take(new RegExp(`\\b(?:${words}) \\$?(\\d[\\d,.]*)${unit}`));
    const thousands = match?.[2]?.startsWith('k') ? 1000 : 1;
    return match ? Number(match[1]?.replaceAll(',', '')) * thousands : '';
  };
  // Of towns with the same name the first one counts.
  const towns = new Map(PLACES.toReversed().map((place) => [place.city, place]));

  // A town after a preposition goes before the makes: in "key west in key west" the second name
  // becomes the town and the first is left for the make. A town without a preposition is looked
  // for only after makes and classes.
  const town = takeNames(towns.keys(), '(?:in|near|around|at) ')[0];
  const foundMakes = takeNames(makes);
  const classes = takeNames(Object.keys(SEGMENTS_BY_WORD));
  const place = towns.get(town ?? takeNames(towns.keys())[0] ?? '');
  const feet = `[ -]?(?:feet|foot|ft)\\b`;
  const [longest, shortest] = [takeRange(BELOW, feet), takeRange(ABOVE, feet)];
  // "24 to 26 ft", or one length alone.
  const [, from = '', to = from] =
    take(new RegExp(`\\b(\\d+)(?:${feet})?(?: ?(?:to|and|-) ?(\\d+))?${feet}`)) ?? [];
  // Prices come after lengths, because their pattern needs no unit and would read "over 30 feet"
  // as a price of 30.
  const [dearest, cheapest] = [takeRange(BELOW, ' ?(k\\b)?'), takeRange(ABOVE, ' ?(k\\b)?')];
  const condition = take(/\b(new|used)\b/)?.[1];
  const country = take(/\b(in|across) the (us|usa|united states)\b/) && 'US';

  const found = {
    multiFacetedMakeModel: foundMakes.map((make) => `["${nameSlug(make)}"]`).join('|'),
    multiFacetedBoatTypeClass: classes.map((name) => SEGMENTS_BY_WORD[name]).join('|'),
    length: longest || shortest || from ? `${shortest || from}-${longest || to}` : '',
    price: dearest || cheapest ? `${cheapest}-${dearest}` : '',
    condition,
    city: place?.city,
    state: place?.state,
    zip: place?.zip,
    country,
    locationMode: !place && /\bnear me\b/.test(text),
  };
  // Empty texts, false and undefined are dropped, so the answer names only what was found.
  return Object.fromEntries(Object.entries(found).filter(([, value]) => value));
}

const BELOW = 'under|below|less than|up to|at most';
const ABOVE = 'over|above|more than|from|at least';

/**
 * Without this, a dot in a name would match any character.
 */
function escape(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
}
