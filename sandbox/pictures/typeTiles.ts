import { type PhotoBoat, drawBoatPhoto } from './photo.ts';

/** In the order in which the home page offers the types; the ids only choose colours and light. */
const TILES: readonly (readonly [boatClass: string, id: number, outboards: number])[] = [
  ['power-center', 11, 2],
  ['sail-sloop', 12, 0],
  ['power-pontoon', 13, 1],
  ['power-bowrider', 14, 0],
  ['power-cruiser', 15, 0],
  ['power-sportfish', 16, 0],
  ['power-pwc', 17, 0],
  ['power-motoryacht', 18, 0],
  ['power-skiwake', 19, 0],
  ['small-kayak', 20, 0],
  ['power-bass', 21, 1],
  ['power-trawler', 22, 0],
];

const MOTOR: PhotoBoat['engines'][number] = {
  make: '',
  model: '',
  year: 2026,
  power: 300,
  hours: 0,
  category: 'outboard',
  fuel: 'gasoline',
};

export function drawTypeTile(number: number): string {
  const [boatClass, id, outboards] = TILES[(number - 1) % TILES.length]!;
  return drawBoatPhoto(
    { id, boatClass, engines: Array.from({ length: outboards }, () => MOTOR) },
    1,
  );
}
