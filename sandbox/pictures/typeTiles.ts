import { drawBoatPhoto } from './photo.ts';

export function drawTypeTile(number: number): string {
  return drawBoatPhoto({ id: 900 + number, boatClass: 'power-center', engines: [] }, 1);
}
