interface Field {
  /** None while nobody knows them. */
  options: readonly unknown[] | undefined;
  value: string;
  loading: boolean;
}

/** One option is no choice. What is chosen can always be looked at and taken off. */
export const judgeOptions = ({ options, value, loading }: Field) => {
  const hasNoChoice = value === '' && (options?.length ?? 0) <= 1;
  return {
    isEmpty: hasNoChoice && options !== undefined && !loading,
    isClosed: hasNoChoice || (loading && value === ''),
  };
};
