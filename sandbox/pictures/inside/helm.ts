/*
 * Builds SVG markup for the view from a boat's helm, once behind a dashboard and once behind a
 * large wheel on deck. Both exported functions share one signature and return loose shapes without
 * an outer `svg` element, so the caller has to supply that. The finished `sea` markup goes in
 * first among the visible shapes and the rest is painted over it, so the order of the pieces
 * decides what covers what. Coordinates are picture units laid out around a middle at x = 600.
 * Colours that pass through `shown` follow the mood, while plain hex values stay the same in each
 * light.
 */
import type { Random } from '../../random.ts';
import { mix } from '../colour.ts';
import { along } from '../hull.ts';
import type { Look } from '../look.ts';
import type { Mood } from '../moods.ts';
import { shown } from './room.ts';

type Draw = (look: Look, mood: Mood, random: Random, sea: string) => string;

/** The view over the dashboard and the bow. */
export const drawDashboard: Draw = (look, mood, random, sea) => {
  // The third candidate is the boat's own trim taken 35% of the way to brown, so a panel can match
  // the deck, be plain grey or look like wood.
  const panel = random.pick([look.deck, '#39434e', mix(look.trim, '#6b3f20', 0.35)]);
  const dark = shown('#262d36', mood, 0.05);
  // The gradients come first because `foredeck` fills with `url(#deck)` and the panel below with
  // `url(#dash)`. The wheel comes last so that its rim passes in front of the left gauge: that
  // gauge's edge comes within about 130 of the wheel's centre, while the rim reaches out to 160.
  return (
    `<defs><linearGradient id="dash" x2="0" y2="1"><stop stop-color="${shown(panel, mood)}"/><stop offset="1" stop-color="${shown(panel, mood, 0.45)}"/></linearGradient>
<linearGradient id="deck" x2="0" y2="1"><stop stop-color="${shown(look.deck, mood)}"/><stop offset="1" stop-color="${shown(look.deck, mood, 0.3)}"/></linearGradient></defs>` +
    sea +
    foredeck(look, mood) +
    windscreen(mood) +
    `<path d="M-10 810V560Q80 505 250 492Q600 462 950 492Q1120 505 1210 560V810Z" fill="${dark}"/>
<path d="M-10 810V610Q90 552 260 536Q600 508 940 536Q1110 552 1210 610V810Z" fill="url(#dash)"/>
<path d="M-10 622Q92 564 262 548Q600 520 938 548Q1108 564 1210 622" fill="none" stroke="${shown(look.seat, mood, 0.1)}" stroke-width="3" stroke-dasharray="9 6"/>` +
    chart(566, 566, mood) +
    sounder(838, 566, random) +
    switches(580, 762, mood) +
    throttle(1120, 700, mood) +
    gauge(160, 640, 52, random) +
    gauge(478, 612, 40, random) +
    wheel(318, 730, 150, 3, dark, shown('#dfe5e8', mood), 20)
  );
};

/**
 * Draws the bow with its hatch and rail. It relies on the gradient `deck` that `drawDashboard`
 * defines, so it can't be used alone.
 */
function foredeck(look: Look, mood: Mood): string {
  const rail = shown('#eaf0f2', mood);
  // Here t runs from 0 near the viewer to 1 at the bow. The power 0.62 keeps the two sides wide
  // apart for long and closes them quickly at the end, and the posts shrink from 64 to 36 on the
  // way. For t = 0.2 on the right, x is 600 + 400 * 0.871 = 948, y is 498 and the post is 58 high,
  // which gives `M948 498v-58`.
  const posts = [0.2, 0.42, 0.62, 0.8].flatMap((t) =>
    [-1, 1].map((side) => {
      const x = 600 + side * 400 * (1 - t) ** 0.62;
      const y = 530 - t * 160;
      return `M${x.toFixed(0)} ${y.toFixed(0)}v${(-64 + t * 28).toFixed(0)}`;
    }),
  );
  // The top rail repeats the formula of the posts plus their height, so both have to change
  // together or the posts no longer touch it. At t = 1 the power is 0 and both sides meet at 600
  // 334. A t above 1 would give NaN, as a negative base has no real fractional power.
  const line = (side: number) =>
    `M${600 + side * 400} 464${along(0.08, 1, 12)
      .map(
        (t) =>
          `L${(600 + side * 400 * (1 - t) ** 0.62).toFixed(0)} ${(530 - t * 160 - 64 + t * 28).toFixed(0)}`,
      )
      .join('')}`;
  return `<path d="M190 560C240 470 430 392 600 368C770 392 960 470 1010 560Z" fill="${shown(look.hull, mood, 0.1)}"/>
<path d="M212 560C262 474 440 400 600 377C760 400 938 474 988 560Z" fill="url(#deck)"/>
<path d="M500 486Q600 470 700 486L672 428Q600 418 528 428Z" fill="${shown('#33414f', mood)}" stroke="${shown('#dfe5e8', mood)}" stroke-width="5"/>
<path d="M600 377V418" stroke="${shown('#9aa6ae', mood)}" stroke-width="5"/>
<path d="${posts.join('')}${line(-1)}${line(1)}" fill="none" stroke="${rail}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`;
}

/**
 * Lays a faint pane, two slanted reflections, the frame and a thin highlight over the view. The
 * lower ends of the frame run down to y = 540, where the dashboard painted afterwards hides them.
 */
function windscreen(mood: Mood): string {
  const frame = shown('#2b333c', mood);
  return `<path d="M70 530L200 96Q600 66 1000 96L1130 530Z" fill="#dff1f7" fill-opacity=".1"/>
<path d="M300 500L420 84L520 80L400 496ZM560 490L650 78L680 78L592 488Z" fill="#ffffff" fill-opacity=".13"/>
<path d="M60 540L196 92Q600 62 1004 92L1140 540" fill="none" stroke="${frame}" stroke-width="20" stroke-linejoin="round"/>
<path d="M56 540L192 88Q600 58 1008 88L1144 540" fill="none" stroke="#ffffff" stroke-opacity=".3" stroke-width="4"/>`;
}

/** A screen with a sea chart: land, depths and the way ahead. */
function chart(x: number, y: number, mood: Mood): string {
  // The dark case sticks out 9 on each side of the 244 by 158 screen, hence 262 by 176. The nested
  // `svg` gives the chart its own coordinates from 0 0 and clips what runs over the edge. The
  // glare stays outside it because it is placed in picture coordinates.
  return `<rect x="${x - 9}" y="${y - 9}" width="262" height="176" rx="14" fill="#11161c"/><svg x="${x}" y="${y}" width="244" height="158" viewBox="0 0 244 158"><rect width="244" height="158" fill="#a9d8ec"/>
<path d="M0 0H120Q96 40 120 62T70 120T40 158H0Z" fill="#cfeaf4"/><path d="M0 0H84Q66 34 84 54T42 104T18 158H0ZM190 0H244V74Q214 66 206 40T190 0Z" fill="#eed99b"/><path d="M150 108q18 -14 34 0t-6 22t-28 -22z" fill="#eed99b"/>
<path d="M128 150L140 100L126 58L160 12" fill="none" stroke="#d22f7b" stroke-width="4" stroke-dasharray="8 5"/><path d="M128 128l9 22l-9 -6l-9 6z" fill="#1c2935"/><rect width="244" height="18" fill="#11202c" fill-opacity=".85"/><path d="M8 9h40M60 9h26M196 9h38" stroke="#d8ecf4" stroke-width="5"/></svg>${glare(x, y, mood)}`;
}

/** A screen with the bottom of the sea and the speed. */
function sounder(x: number, y: number, random: Random): string {
  // Depths vary by 12 around 112, so the bottom stays between 100 and 124, and the fish below,
  // which start at 92 or higher up, swim clear of it.
  const bottom = along(0, 244, 16)
    .map((step) => `L${step.toFixed(0)} ${(112 + random.between(-12, 12)).toFixed(0)}`)
    .join('');
  const fish = Array.from(
    { length: 5 },
    () => `M${random.between(20, 200).toFixed(0)} ${random.between(50, 92).toFixed(0)}q12 -14 24 0`,
  ).join('');
  // The same bottom line is used twice, the second time moved down by 12, so the upper colour
  // shows as a band of even thickness that follows each bump.
  return `<rect x="${x - 9}" y="${y - 9}" width="262" height="176" rx="14" fill="#11161c"/><svg x="${x}" y="${y}" width="244" height="158" viewBox="0 0 244 158"><rect width="244" height="158" fill="#0e3559"/><path d="M0 158${bottom}V158Z" fill="#e58a2e"/><path d="M0 168${bottom}V158Z" transform="translate(0 12)" fill="#b8372b"/><path d="${fish}" fill="none" stroke="#f4d94c" stroke-width="5" stroke-linecap="round"/><path d="M14 26h34M58 26h14" stroke="#ffffff" stroke-width="10"/></svg>`;
}

/**
 * The slanted streak is 158 high to match the screen of `chart`; a screen of another height needs
 * another number here.
 */
function glare(x: number, y: number, mood: Mood): string {
  return `<path d="M${x} ${y}h110l-70 158h-40z" fill="${mood.sunlight}" fill-opacity=".12"/>`;
}

/**
 * Marks and needle are drawn pointing straight up and then turned, so 0 degrees is the top of the
 * dial. The needle stops between -110 and 60, inside the scale of -130 to 130. Sizes are shares of
 * the radius, so one drawing serves both gauges.
 */
function gauge(x: number, y: number, radius: number, random: Random): string {
  const ticks = along(-130, 130, 10).map(
    (angle) => `<path d="M0 ${-radius * 0.82}V${-radius * 0.66}" transform="rotate(${angle})"/>`,
  );
  return `<g transform="translate(${x} ${y})"><circle r="${radius}" fill="#dfe5e8"/><circle r="${radius * 0.9}" fill="#151b22"/><g stroke="#f4f7f8" stroke-width="3">${ticks.join('')}</g><path d="M-3 8L0 ${-radius * 0.7}L3 8Z" fill="#f0512f" transform="rotate(${random.between(-110, 60).toFixed(0)})"/><circle r="${radius * 0.12}" fill="#dfe5e8"/></g>`;
}

function switches(x: number, y: number, mood: Mood): string {
  // Switches stand 50 apart and are 34 wide, so ten of them from x = 580 end at 1064. `i % 3` is 0
  // for 0, 3, 6 and 9: those lamps are amber when `mood.night` is set and grey otherwise, and the
  // others stay green.
  return Array.from(
    { length: 10 },
    (_, i) =>
      `<rect x="${x + i * 50}" y="${y}" width="34" height="24" rx="5" fill="#1b2129"/><rect x="${x + i * 50 + 9}" y="${y + 5}" width="16" height="4" rx="2" fill="${i % 3 ? '#63d38a' : mood.night ? '#ffb45c' : '#7f8b94'}"/>`,
  ).join('');
}

function throttle(x: number, y: number, mood: Mood): string {
  const steel = shown('#dbe2e6', mood);
  // The lever ends at x - 20, y - 38, inside the handle, which is painted after it and covers the
  // tip.
  return `<path d="M${x - 44} ${y + 110}v-50q44 -26 88 0v50z" fill="#1d242c"/><path d="M${x - 4} ${y + 54}l-16 -92" stroke="${steel}" stroke-width="14" stroke-linecap="round"/><rect x="${x - 48}" y="${y - 66}" width="58" height="40" rx="18" fill="#20272f"/><rect x="${x - 42}" y="${y - 61}" width="46" height="9" rx="4" fill="#ffffff" fill-opacity=".25"/>`;
}

function wheel(
  x: number,
  y: number,
  radius: number,
  spokes: number,
  rim: string,
  metal: string,
  thick: number,
): string {
  // Each spoke points up before it is turned. Three spokes land at 60, 180 and 300 degrees, so one
  // hangs straight down; six include 360, so one stands upright.
  const arms = Array.from(
    { length: spokes },
    (_, i) => `<path d="M0 0V${-radius}" transform="rotate(${(i * 360) / spokes + 60})"/>`,
  );
  // The rim and hub go over the spokes to hide their ends. The white ring lies wholly on the outer
  // half of the rim: with thickness 20 it covers radius + 2.4 to radius + 6.4.
  return `<g transform="translate(${x} ${y})"><g stroke="${metal}" stroke-width="${thick * 0.8}">${arms.join('')}</g><circle r="${radius}" fill="none" stroke="${rim}" stroke-width="${thick}"/><circle r="${radius + thick * 0.22}" fill="none" stroke="#ffffff" stroke-opacity=".28" stroke-width="${thick * 0.2}"/><circle r="${radius * 0.2}" fill="${metal}"/><circle r="${radius * 0.12}" fill="${rim}"/></g>`;
}

/** The steering wheel of a sailing boat, with the deck and the mast ahead. */
export const drawSailHelm: Draw = (look, mood, _random, sea) => {
  const teak = shown(look.trim, mood);
  const white = shown(look.deck, mood);
  const shade = shown(look.deck, mood, 0.35);
  const cloth = shown('#fdfbf4', mood);
  // The seams fan out between the two long edges of each side bench, whose corners are repeated
  // here from the teak path below. At t = 0.5 the left seam runs from 195 800 to 398 500 and its
  // mirror image from 1005 800 to 802 500. Moving a bench means changing these numbers too.
  const seams = along(0, 1, 7).map(
    (t) =>
      `M${(60 + t * 270).toFixed(0)} 800L${(372 + t * 52).toFixed(0)} 500M${(1140 - t * 270).toFixed(0)} 800L${(828 - t * 52).toFixed(0)} 500`,
  );
  // Sail, hull, deck and cabin come before the mast, whose foot at y = 404 has to cover the cabin
  // roof. The cockpit then hides the lower part of the hull, and the wheel goes over its pedestal.
  return (
    sea +
    `<path d="M606 -10H1010Q930 190 700 352L606 366Z" fill="${cloth}"/><path d="M606 60Q800 60 960 92M606 160Q760 165 890 196M606 262Q710 270 800 288" fill="none" stroke="${mood.shade}" stroke-opacity=".5" stroke-width="3"/>
<path d="M594 -10L470 340Q560 352 594 340Z" fill="${shown('#fdfbf4', mood, 0.12)}"/>
<path d="M100 560C220 430 430 372 600 356C770 372 980 430 1100 560V810H100Z" fill="${shown(look.hull, mood, 0.08)}"/>
<path d="M130 560C250 440 440 384 600 368C760 384 950 440 1070 560V810H130Z" fill="${teak}"/>
<path d="M392 508L440 410Q600 384 760 410L808 508Z" fill="${white}"/><path d="M452 440L470 412Q600 394 730 412L748 440Q600 420 452 440Z" fill="${shown('#2b3947', mood)}"/>
<path d="M540 508V452Q600 440 660 452V508Z" fill="${shown('#3a2a1d', mood)}"/>
<rect x="591" y="-10" width="20" height="414" fill="${shown('#dfe5e8', mood)}"/><rect x="594" y="-10" width="5" height="414" fill="#ffffff" fill-opacity=".6"/>
<path d="M606 352L1010 318" stroke="${shown(look.canvas, mood)}" stroke-width="24" stroke-linecap="round"/>
<path d="M300 508H900L1210 810H-10Z" fill="${shade}"/><path d="M372 500H424L330 800H60ZM828 500H776L870 800H1140Z" fill="${teak}"/><path d="M424 500H776L870 810H330Z" fill="${shown(look.trim, mood, 0.3)}"/>
<path d="${seams.join('')}" stroke="#3a2413" stroke-opacity=".5" stroke-width="2.5"/>
<path d="M560 810L572 600H628L640 810Z" fill="${white}"/><path d="M548 606Q552 548 600 546T652 606Z" fill="#18212b"/><path d="M562 588Q568 560 600 558" fill="none" stroke="#ffffff" stroke-opacity=".7" stroke-width="5" stroke-linecap="round"/>` +
    wheel(600, 700, 208, 6, shown('#2a323b', mood), shown('#e3e9ec', mood), 15)
  );
};
