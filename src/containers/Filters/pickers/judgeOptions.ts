interface Field {
  /** Undefined until the options have loaded. */
  options: readonly unknown[] | undefined;
  value: string;
  loading: boolean;
  /** How many options make a choice. */
  fewest?: number;
}

/** Disables a picker with too few options, unless it has a value that the user may remove. */
export const judgeOptions = ({ options, value, loading, fewest = 2 }: Field) => {
  const hasNoChoice = value === '' && (options?.length ?? 0) < fewest;
  return {
    isEmpty: hasNoChoice && options !== undefined && !loading,
    isClosed: hasNoChoice || (loading && value === ''),
  };
};
