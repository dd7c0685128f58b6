export interface Network {
  /** Null while it is not known yet. */
  getState(): boolean | null;
  onChange(listener: (connected: boolean | null) => void): () => void;
}
