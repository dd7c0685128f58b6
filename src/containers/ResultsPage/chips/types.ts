/** One chip of the results header. */
export type FilterChip = {
  /** Tells what the chip opens and takes off. */
  id: string;
  title: string;
  /** The filter behind it is set. */
  active: boolean;
  /** A search in plain words set the filter. */
  nlpSourced?: boolean;
  /** Stands for a body parameter that has no filter of its own. */
  bodyParam?: boolean;
};
