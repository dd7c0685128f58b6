/** An index at which a list of pictures can open. */
export const getSafeInitialIndex = (index: unknown, list: readonly unknown[]): number =>
  typeof index === 'number' && index > 0 ? Math.max(0, Math.min(index, list.length - 1)) : 0;
