const COLUMNS = 2;
const PHOTO_RATIO = 4 / 3;

export interface Grid {
  width: number;
  gap: number;
}

const measureCell = ({ width, gap }: Grid) => {
  'worklet';
  const cellWidth = (width - gap * (COLUMNS + 1)) / COLUMNS;
  return { width: cellWidth, height: cellWidth / PHOTO_RATIO };
};

/** Where the cell of a slot lies in the grid. */
export const getCell = (slot: number, grid: Grid) => {
  'worklet';
  const { width, height } = measureCell(grid);
  return {
    x: grid.gap + (slot % COLUMNS) * (width + grid.gap),
    y: grid.gap + Math.floor(slot / COLUMNS) * (height + grid.gap),
    width,
    height,
  };
};

export const getGridHeight = (cells: number, grid: Grid): number =>
  grid.gap + Math.ceil(cells / COLUMNS) * (measureCell(grid).height + grid.gap);

/** The slot, of the first `count`, that a cell at this place lies nearest to. */
export const getNearestSlot = (x: number, y: number, count: number, grid: Grid): number => {
  'worklet';
  const { width, height } = measureCell(grid);
  const column = Math.round((x - grid.gap) / (width + grid.gap));
  const row = Math.round((y - grid.gap) / (height + grid.gap));
  const slot = Math.max(row, 0) * COLUMNS + Math.min(Math.max(column, 0), COLUMNS - 1);
  return Math.min(slot, count - 1);
};

/** The others move up or down by one. */
export const moveItem = <Item>(list: readonly Item[], from: number, to: number): Item[] => {
  'worklet';
  const moved = list.filter((_, index) => index !== from);
  moved.splice(to, 0, list[from]!);
  return moved;
};
