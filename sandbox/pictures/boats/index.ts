/*
 * Chooses the design for a boat class by testing its text against an ordered list of patterns. The
 * table of designs is filled once when the module loads, so boats of one kind share the same
 * design object and differ through the facts given to draw.
 */
import { bowrider } from './bowrider.ts';
import { catamaran } from './catamaran.ts';
import { centerConsole } from './centerConsole.ts';
import { cruiser } from './cruiser.ts';
import type { Design } from './design.ts';
import { fishing } from './fishing.ts';
import { houseboat } from './houseboat.ts';
import { pontoon } from './pontoon.ts';
import { pwc } from './pwc.ts';
import { sailboat } from './sail.ts';
import { dinghy, inflatable, paddled } from './small.ts';
import { sportfish } from './sportfish.ts';
import { trawler } from './trawler.ts';
import { yacht } from './yacht.ts';

/**
 * Taken from the table's own keys, so a pattern that names a design missing from it fails to
 * compile.
 */
type DesignName = keyof typeof DESIGNS;

/**
 * Some designs come from factories called with different flags. Using satisfies checks the entries
 * while keeping the exact key names, which DesignName relies on.
 */
const DESIGNS = {
  bowrider: bowrider({ tower: false }),
  wake: bowrider({ tower: true }),
  centerConsole,
  cruiser,
  yacht,
  sportfish,
  trawler,
  houseboat,
  pontoon,
  bass: fishing({ plain: false }),
  jon: fishing({ plain: true }),
  pwc,
  sloop: sailboat({ masts: 1 }),
  ketch: sailboat({ masts: 2 }),
  sailingCat: catamaran({ rigged: true }),
  powerCat: catamaran({ rigged: false }),
  dinghy,
  inflatable,
  kayak: paddled({ open: false }),
  canoe: paddled({ open: true }),
} satisfies Record<string, Design>;

/** The first pattern that a boat class fits decides how the boat is built. */
const BY_CLASS: readonly (readonly [RegExp, DesignName])[] = [
  [/pwc|personal|jet-?ski/, 'pwc'],
  [/canoe/, 'canoe'],
  [/kayak|paddle/, 'kayak'],
  [/inflat|rib\b|rigid/, 'inflatable'],
  [/^sail.*(cat\b|catamaran|multi|trimaran)/, 'sailingCat'],
  [/ketch|yawl|schooner/, 'ketch'],
  [/^sail/, 'sloop'],
  [/dinghy|tender|row|^small/, 'dinghy'],
  [/power-?cat|catamaran/, 'powerCat'],
  [/pontoon/, 'pontoon'],
  [/house|barge/, 'houseboat'],
  [/trawler|tug|pilot|lobster|downeast|commercial/, 'trawler'],
  [/sportfish|convertible/, 'sportfish'],
  [/motor|yacht|mega|flybridge|aft/, 'yacht'],
  [/ski|wake|tow/, 'wake'],
  [/jon|utility|aluminum|skiff/, 'jon'],
  [/bass|freshfish|flats/, 'bass'],
  [/center|saltfish|bay|walk/, 'centerConsole'],
  [/cruiser|cuddy|express|performance|highperf/, 'cruiser'],
];

/**
 * The patterns are lower case and the text is not converted, so callers must pass lower case.
 */
export function designOf(boatClass: string): Design {
  // Order matters: "jet-ski" stops at pwc before the later "ski" could make it a wake boat, and
  // "sail-catamaran" stops before the general catamaran pattern. Text that fits nothing, the empty
  // string included, becomes a bowrider.
  const found = BY_CLASS.find(([pattern]) => pattern.test(boatClass));
  return DESIGNS[found?.[1] ?? 'bowrider'];
}
