export type OrientationName = 'portrait' | 'landscape-left' | 'landscape-right';

export interface Orientation {
  lock(orientation: OrientationName): Promise<void>;
  /** How the device is held, whatever the screen is locked to. */
  onChange(listener: (held: OrientationName | 'portrait-upside-down') => void): () => void;
}
