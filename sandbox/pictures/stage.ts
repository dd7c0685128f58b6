import { type Rgb, hex, mix, rgb } from './colour.ts';
import type { Mood } from './moods.ts';

/** Feet: forward from the stern, towards the viewer, up from the waterline. */
export type Point = readonly [x: number, y: number, z: number];
export type Flat = readonly [x: number, z: number];

type Box = { left: number; right: number; top: number; bottom: number };
type Paint = { opacity?: number; flat?: boolean };

const UNITS_PER_FOOT = 10;

/** Where boats are built in space and from where they are seen. Everything it gives is SVG text. */
export class Stage {
  readonly box: Box = { left: Infinity, right: -Infinity, top: Infinity, bottom: -Infinity };
  readonly mood: Mood;
  private readonly length: number;
  private readonly turn: number;
  private readonly lift: number;
  private readonly pitch: number;
  private readonly sun: Point;
  private readonly name: string;
  private readonly gradients = new Map<string, string>();
  private parts: { depth: number; svg: string }[] = [];

  /** `turn` shows the bow (above 0) or the stern (below 0), `pitch` raises the bow. Radians. */
  constructor(
    length: number,
    mood: Mood,
    view: { turn: number; lift: number; pitch?: number; name?: string },
  ) {
    this.length = length;
    this.mood = mood;
    this.turn = view.turn;
    this.lift = view.lift;
    this.pitch = view.pitch ?? 0;
    this.name = view.name ?? 'b';
    this.sun = unit([-0.36, 0.52, 0.8]);
  }

  get showsBow(): boolean {
    return this.turn > 0;
  }

  get raised(): boolean {
    return this.pitch > 0;
  }

  get defs(): string {
    return [...this.gradients].map(([body, id]) => body.replace('ID', id)).join('');
  }

  /** The point of the boat on the picture. */
  at([x, y, z]: Point): [number, number] {
    return this.project([x, y, z + x * this.pitch]);
  }

  /** A point on the water, which the boat's pitch leaves alone. */
  onWater(x: number, y: number, z = 0): [number, number] {
    return this.project([x, y, z]);
  }

  private project(point: Point): [number, number] {
    const [right, up, near] = this.seen([point[0] - this.length / 2, point[1], point[2]]);
    const distance = this.length * 4 + 30;
    const scale = (UNITS_PER_FOOT * distance) / (distance - near);
    return [right * scale, -up * scale];
  }

  /** A direction or place from the viewer's side: right, up, near. */
  private seen([x, y, z]: Point): Point {
    const right = x * Math.cos(this.turn) - y * Math.sin(this.turn);
    const ahead = x * Math.sin(this.turn) + y * Math.cos(this.turn);
    return [
      right,
      z * Math.cos(this.lift) - ahead * Math.sin(this.lift),
      ahead * Math.cos(this.lift) + z * Math.sin(this.lift),
    ];
  }

  path(points: readonly Point[], closed = true): string {
    const spots = points.map((point) => {
      const [x, y] = this.at(point);
      this.box.left = Math.min(this.box.left, x);
      this.box.right = Math.max(this.box.right, x);
      this.box.top = Math.min(this.box.top, y);
      this.box.bottom = Math.max(this.box.bottom, y);
      return `${x.toFixed(1)} ${y.toFixed(1)}`;
    });
    return `M${spots.join('L')}${closed ? 'Z' : ''}`;
  }

  /** A soft outline on the water. */
  waterPath(points: readonly Point[]): string {
    const spots = points.map((point) => this.onWater(...point));
    const curves = spots.map(([x, y], i) => {
      const [nextX, nextY] = spots[(i + 1) % spots.length]!;
      const half = `${((x + nextX) / 2).toFixed(1)} ${((y + nextY) / 2).toFixed(1)}`;
      return i ? `Q${x.toFixed(1)} ${y.toFixed(1)} ${half}` : `M${half}`;
    });
    return `${curves.join('')}Z`;
  }

  /** The colour in this light on a surface that faces along `normal`. */
  lit(colour: string, normal: Point): string {
    const seen = unit(this.seen(normal));
    const facing = Math.max(0, 0.4 + 0.6 * dot(seen, this.sun));
    const sky = 0.62 + 0.2 * seen[1];
    const base = rgb(colour);
    const sunlight = rgb(this.mood.sunlight);
    const shade = rgb(this.mood.shade);
    const part = (i: 0 | 1 | 2) =>
      (base[i] * (sunlight[i] * facing * 0.82 + shade[i] * sky * 0.85)) / 255;
    const shown: Rgb = [part(0), part(1), part(2)];
    return hex(shown);
  }

  /** Is the side that looks along `normal` turned to the viewer? */
  faces(normal: Point): boolean {
    return this.seen(normal)[2] > 0;
  }

  /** One flat piece, lit on the side that the viewer sees. */
  face(
    points: readonly Point[],
    colour: string,
    { opacity = 1, flat = false }: Paint = {},
  ): string {
    let normal = normalOf(points);
    if (!this.faces(normal)) normal = [-normal[0], -normal[1], -normal[2]];
    const lit = this.lit(colour, normal);
    const fill = flat
      ? lit
      : this.gradient(mix(lit, '#ffffff', 0.07), mix(lit, this.mood.shade, 0.13));
    // A hairline stroke in the same colour hides the seams between small faces.
    const seam = flat ? ` stroke="${lit}" stroke-width=".5"` : '';
    const clear = opacity < 1 ? ` fill-opacity="${opacity}"` : '';
    return `<path d="${this.path(points)}" fill="${fill}"${seam}${clear}/>`;
  }

  /** Dark glass that mirrors the sky. */
  glass(points: readonly Point[], opacity = 1): string {
    const fill = this.gradient(mix('#40607a', this.mood.sky[1], 0.42), '#16222f');
    return `<path d="${this.path(points)}" fill="${fill}" fill-opacity="${opacity}"/>`;
  }

  /** Clear glass, as in a windshield. */
  clear(points: readonly Point[]): string {
    const fill = mix('#9fc4d8', this.mood.sky[1], 0.5);
    return `<path d="${this.path(points)}" fill="${fill}" fill-opacity=".5" stroke="#e9eef1" stroke-width="1.2" stroke-linejoin="round"/>`;
  }

  /** A pipe or a line through the points; `width` in feet. */
  tube(points: readonly Point[], width: number, colour: string): string {
    const d = this.path(points, false);
    const line = (stroke: string, share: number, move: number) =>
      `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${(width * UNITS_PER_FOOT * share).toFixed(2)}" stroke-linejoin="round" stroke-linecap="round"${move ? ` transform="translate(0 ${(-move * width * UNITS_PER_FOOT).toFixed(2)})"` : ''}/>`;
    const body = this.lit(colour, [0, 0.9, -0.1]);
    return line(body, 1, 0) + (width > 0.1 ? line(mix(body, '#ffffff', 0.55), 0.34, 0.18) : '');
  }

  /** From the first colour at the top to the second at the bottom. */
  gradient(top: string, bottom: string): string {
    return this.define(
      `<linearGradient id="ID" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`,
    );
  }

  /** A gradient along the picture's width; `x` in the drawing's own units. */
  across(stops: { x: number; colour: string }[]): string {
    const from = stops[0]!.x;
    const width = stops.at(-1)!.x - from || 1;
    const body = stops
      .map(
        ({ x, colour }) =>
          `<stop offset="${((x - from) / width).toFixed(3)}" stop-color="${colour}"/>`,
      )
      .join('');
    return this.define(
      `<linearGradient id="ID" gradientUnits="userSpaceOnUse" x1="${from.toFixed(1)}" x2="${(from + width).toFixed(1)}" y1="0" y2="0">${body}</linearGradient>`,
    );
  }

  private define(body: string): string {
    const id = this.gradients.get(body) ?? `${this.name}${this.gradients.size}`;
    this.gradients.set(body, id);
    return `url(#${id})`;
  }

  /** Keeps a part until `standing` is asked for; nearer parts then cover those behind. */
  put(place: Point, svg: string): void {
    const [x, y] = [place[0] * Math.sin(this.turn), place[1] * Math.cos(this.turn)];
    this.parts.push({ depth: x + y, svg });
  }

  standing(): string {
    const parts = this.parts.sort((a, b) => a.depth - b.depth);
    this.parts = [];
    return parts.map(({ svg }) => svg).join('');
  }
}

function dot(a: Point, b: Point): number {
  return a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
}

function unit(a: Point): Point {
  const length = Math.sqrt(dot(a, a)) || 1;
  return [a[0] / length, a[1] / length, a[2] / length];
}

/** The normal by Newell's method, which also works for slightly bent polygons. */
export function normalOf(points: readonly Point[]): Point {
  const sum: [number, number, number] = [0, 0, 0];
  points.forEach((a, i) => {
    const b = points[(i + 1) % points.length]!;
    sum[0] += (a[1] - b[1]) * (a[2] + b[2]);
    sum[1] += (a[2] - b[2]) * (a[0] + b[0]);
    sum[2] += (a[0] - b[0]) * (a[1] + b[1]);
  });
  return unit(sum);
}
