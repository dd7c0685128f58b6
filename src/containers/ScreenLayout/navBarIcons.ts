/**
 * Builds the bar's icons as SVG text. Each icon is a function from a colour to markup, so the
 * colour is chosen at drawing time and the result goes to an XML renderer. The shapes share one
 * svg wrapper, and the map at the end finds an icon by its tab's title. NavBarIcon takes its
 * allowed titles from the keys of that map, so a tab with a new title needs an entry here first.
 */
type NavBarIconSource = (color: string) => string;

/**
 * Works in two steps: the first call fixes the test id and the shapes, the second fills in a
 * colour. Paths without a fill of their own inherit the one on the svg element, which is why most
 * icons ignore the colour passed to draw. The coin needs it, because its circle is filled white
 * and only its outline takes the colour. With "red", the wrapper gets fill="red" and that outline
 * stroke="red".
 */
const icon =
  (testID: string, draw: NavBarIconSource): NavBarIconSource =>
  (color) =>
    `<svg viewBox="0 0 32 32" width="32px" height="32px" fill="${color}" testID="${testID}">${draw(color)}</svg>`;

/** A compass. */
const HomeIcon = icon(
  'home_icons',
  () =>
    '<path fill-rule="evenodd" d="M16 3a13 13 0 1 0 0 26 13 13 0 0 0 0-26Zm0 2.2a10.8 10.8 0 1 1 0 21.6 10.8 10.8 0 0 1 0-21.6Z"/>' +
    '<path fill-rule="evenodd" d="m22.3 9.7-3.9 8.7-8.7 3.9 3.9-8.7 8.7-3.9ZM16 14.4a1.6 1.6 0 1 0 0 3.2 1.6 1.6 0 0 0 0-3.2Z"/>' +
    '<path d="M15.1 6.2h1.8v2.4h-1.8zM15.1 23.4h1.8v2.4h-1.8zM6.2 15.1h2.4v1.8H6.2zM23.4 15.1h2.4v1.8h-2.4z"/>',
);

/** A magnifying glass. */
const SearchIcon = icon(
  'search_icons',
  () =>
    '<path fill-rule="evenodd" d="M14 4a10 10 0 1 0 6.1 17.9l6.3 6.3a1.3 1.3 0 0 0 1.8-1.8l-6.3-6.3A10 10 0 0 0 14 4Zm0 2.3a7.7 7.7 0 1 1 0 15.4 7.7 7.7 0 0 1 0-15.4Z"/>',
);

/** A sailing boat above two waves. */
const MyBoatsIcon = icon(
  'profile_icons',
  () =>
    '<path d="M15.2 2.5h1.6v17h-1.6z"/>' +
    '<path d="M18.1 5c4.3 3.2 7 7.4 7.9 12.6h-7.9V5ZM13.9 8.4v9.2H7.2c1-3.7 3.3-6.8 6.7-9.2Z"/>' +
    '<path d="M4.5 19.5h23c-.5 2-1.4 3.5-2.7 4.5H7.2c-1.3-1-2.2-2.5-2.7-4.5Z"/>' +
    '<path d="M3 25.6c2.2 0 2.2 1.2 4.3 1.2s2.2-1.2 4.4-1.2 2.1 1.2 4.3 1.2 2.2-1.2 4.3-1.2 2.2 1.2 4.4 1.2 2.1-1.2 4.3-1.2v1.6c-2.2 0-2.2 1.2-4.3 1.2s-2.2-1.2-4.4-1.2-2.1 1.2-4.3 1.2-2.2-1.2-4.3-1.2-2.2 1.2-4.4 1.2S5.2 27.2 3 27.2Z"/>',
);

/** Two price tags, the front one with its hole. */
const SellIcon = icon(
  'sell_icons',
  () =>
    '<path fill-rule="evenodd" d="M4.2 5h9.6c.6 0 1.1.2 1.5.6l9.4 9.4c.9.9.9 2.3 0 3.1l-8.5 8.5c-.9.9-2.3.9-3.1 0l-9.4-9.4A2.1 2.1 0 0 1 3.1 15.7V6.1C3.1 5.5 3.6 5 4.2 5Zm1.1 2.2v8.3l9.3 9.3 7.9-7.9-9.3-9.3H5.3Zm4.1 2.1a2 2 0 1 1 0 4 2 2 0 0 1 0-4Z"/>' +
    '<path d="M17.7 5h1.6c.6 0 1.1.2 1.5.6l7.5 7.6c1.8 1.8 1.8 4.7 0 6.5l-7 7-1.5-1.5 7-7c1-1 1-2.5 0-3.5L17.7 6.1V5Z"/>',
);

/** A dollar coin. */
const LoanIcon = icon(
  'loan_icons',
  (color) =>
    `<circle cx="16" cy="16" r="11.5" fill="#FFFFFF" stroke="${color}" stroke-width="2.2"/>` +
    '<path d="M15.1 8.4h1.8v1.7c1.9.2 3.3 1.2 3.8 2.8l-2 .7c-.3-1-1.2-1.6-2.7-1.6-1.6 0-2.5.6-2.5 1.5 0 1 .9 1.3 2.9 1.7 2.6.5 4.6 1.3 4.6 3.6 0 1.9-1.5 3.1-4.1 3.3v1.7h-1.8v-1.7c-2.2-.2-3.7-1.3-4.2-3.1l2-.7c.4 1.3 1.5 1.9 3.2 1.9 1.8 0 2.7-.6 2.7-1.5 0-1-.9-1.3-2.9-1.7-2.5-.5-4.6-1.2-4.6-3.5 0-1.8 1.5-3.1 3.8-3.3V8.4Z"/>',
);

/** By the title of the tab that the button opens. */
export const NAV_BAR_ICONS = {
  Home: HomeIcon,
  Search: SearchIcon,
  'My Boats': MyBoatsIcon,
  Finance: LoanIcon,
  Sell: SellIcon,
};
