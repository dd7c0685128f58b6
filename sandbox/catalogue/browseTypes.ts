/**
 * Lists the kinds of boat to browse by, each with the search it stands for: either a type with no
 * classes, or one or more class values from classes.ts. The order matters: Center Consoles has
 * picture 1 and Engines picture 12, so an entry added in between shifts the pictures after it.
 */
type BrowseType = { name: string; query: { type?: string; classes: string[] } };

/** The picture of each type is "/img/types/" and its place in this list, counted from 1. */
export const BROWSE_TYPES: readonly BrowseType[] = [
  { name: 'Center Consoles', query: { classes: ['power-center'] } },
  { name: 'Sailboats', query: { type: 'sail', classes: [] } },
  { name: 'Pontoons', query: { classes: ['power-pontoon'] } },
  { name: 'Bowriders', query: { classes: ['power-bowrider'] } },
  { name: 'Cruisers', query: { classes: ['power-cruiser', 'power-express'] } },
  { name: 'Sport Fishing', query: { classes: ['power-sportfish'] } },
  { name: 'Personal Watercraft', query: { classes: ['power-pwc'] } },
  { name: 'Motor Yachts', query: { classes: ['power-motoryacht'] } },
  { name: 'Ski and Wakeboard', query: { classes: ['power-skiwake'] } },
  { name: 'Small Boats', query: { type: 'small', classes: [] } },
  { name: 'Boat Trailers', query: { type: 'trailers', classes: [] } },
  { name: 'Engines', query: { type: 'engines', classes: [] } },
];
