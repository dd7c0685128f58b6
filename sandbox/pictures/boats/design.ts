import type { Hull } from '../hull.ts';
import type { Look } from '../look.ts';
import type { Stage } from '../stage.ts';

export type Facts = {
  look: Look;
  /** Outboard engines on the stern; 0 for every other drive. */
  outboards: number;
  /** Whole number that tells boats of one design apart. */
  variant: number;
};

export type Design = {
  hull: Hull;
  /** Second hull of a catamaran: how far the two lie from the middle. */
  apart?: number;
  /** What it does at sea: lifts the bow, ploughs along, or lies still. */
  moves: 'planes' | 'cruises' | 'rests';
  /** What its photos from on board show; small craft are shown from outside only. */
  helm?: 'dashboard' | 'wheel';
  seats?: 'lounge' | 'saloon';
  /** Masts need a boat that sits low in the picture. */
  tall?: boolean;
  draw: (stage: Stage, facts: Facts) => string;
};
