/*
 * Serves the home screen, the lookup of a location and a fixed message. The first two read a
 * position from the query and go on without one if it can't be read. The stock is filtered anew on
 * each request, so changes to its boats show up in the next answer.
 */
import { failure } from '../http/answers.ts';
import type { Route } from '../http/types.ts';
import { milesBetween, nearestPlace, placeOfZip, readPosition } from './places.ts';
import type { Position } from './places.ts';
import type { Stock } from './search/search.ts';
import { sortBoats } from './search/sorting.ts';

/**
 * An entry without a query, such as the reviews, leads to no search.
 */
type BrowseType = { name: string; query?: { type?: string; classes?: string[] } };

/** The picture of each type is "/img/types/" and its place in this list, counted from 1. */
const BROWSE_TYPES: readonly BrowseType[] = [
  { name: 'Center Consoles', query: { classes: ['power-center'] } },
  { name: 'Sailboats', query: { type: 'sail' } },
  { name: 'Pontoons', query: { classes: ['power-pontoon'] } },
  { name: 'Bowriders', query: { classes: ['power-bowrider'] } },
  { name: 'Cruisers', query: { classes: ['power-cruiser', 'power-express'] } },
  { name: 'Sport Fishing', query: { classes: ['power-sportfish'] } },
  { name: 'Personal Watercraft', query: { classes: ['power-pwc'] } },
  { name: 'Motor Yachts', query: { classes: ['power-motoryacht'] } },
  { name: 'Ski and Wakeboard', query: { classes: ['power-skiwake'] } },
  { name: 'Small Boats', query: { type: 'small' } },
  { name: 'Boat Trailers', query: { type: 'trailers' } },
  { name: 'Boat Reviews' },
  { name: 'Engines', query: { type: 'engines' } },
];

const NEAR_MILES = 200;
const NEAR_COUNT = 10;

export function createHomeRoutes(stock: Stock): Route[] {
  // Boats without a place are left out, since no distance can be measured to them; one at exactly
  // 200 miles still counts.
  const boatsNear = (position: Position) => {
    const near = stock.boats.filter(
      ({ place, status }) =>
        place && status !== 'removed' && milesBetween(position, place) <= NEAR_MILES,
    );
    // Sorting has to come before the cut. The other way round, the ten boats kept would be the
    // first ones in the stock and not the closest.
    return sortBoats(near, 'proximity-asc', position).slice(0, NEAR_COUNT);
  };

  return [
    {
      method: 'GET',
      path: '/app/mobile/home',
      handler: ({ query }) => {
        const position = readPosition(query);
        return {
          json: {
            // A list that would be empty may be missing.
            boatsNearYou: position && boatsNear(position).map((boat) => stock.card(boat)),
            browseByType: BROWSE_TYPES.map((type, index) => ({
              ...type,
              imageUrl: `/img/types/${index + 1}.jpg`,
            })),
          },
        };
      },
    },
    {
      method: 'GET',
      path: '/app/mobile/location',
      handler: ({ query }) => {
        const position = readPosition(query);
        // A zip takes precedence over a position. If the zip is unknown, the position isn't tried
        // and the answer is a 404.
        const place = query.zipcode
          ? placeOfZip(query.zipcode)
          : position && nearestPlace(position);
        if (!place) return failure(404, 'No such place');
        // The zip that was asked for is returned as it came, even when only its postal area was
        // recognised and the city is that area's town.
        const zipcode = query.zipcode ?? place.zip;
        return { json: { city: place.city, state: place.state, zipcode } };
      },
    },
    {
      method: 'GET',
      path: '/message',
      handler: () => ({ json: { id: 'm1', title: 'Hello', message: 'Sample', imageUrl: '' } }),
    },
  ];
}
