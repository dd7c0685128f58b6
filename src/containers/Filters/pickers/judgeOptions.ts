interface Field {
  /** None while nobody knows them. */
  options: readonly unknown[] | undefined;
  value: string;
  loading: boolean;
  /** How many options make a choice. */
  fewest?: number;
}

/** Without a choice a field stays closed. What is chosen can always be looked at and taken off. */
export const judgeOptions = ({ options, value, loading, fewest = 2 }: Field) => {
  const hasNoChoice = value === '' && (options?.length ?? 0) < fewest;
  return {
    isEmpty: hasNoChoice && options !== undefined && !loading,
    isClosed: hasNoChoice || (loading && value === ''),
  };
};
