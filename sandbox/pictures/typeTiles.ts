import type { Boat } from '../catalogue/types.ts';
import { drawBoatPhoto } from './photo.ts';

export function drawTypeTile(number: number): string {
  return drawBoatPhoto({ id: 900 + number, boatClass: 'power-center', engines: [] as Boat['engines'] } as Boat, 1);
}
