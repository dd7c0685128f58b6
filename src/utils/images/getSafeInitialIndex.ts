/** Where a list of pictures starts when it is asked to start at `index`. */
export const getSafeInitialIndex = (index: number | undefined, list: readonly unknown[]): number =>
  index === undefined || Number.isNaN(index) || list.length === 0
    ? 0
    : Math.min(index, list.length - 1);
