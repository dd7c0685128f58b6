const COLUMNS = 2;
const PHOTO_RATIO = 4 / 3;

export interface Grid {
  width: number;
  gap: number;
}

export interface Place {
  x: number;
  y: number;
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

/** Clamps a position to the rows that the first `count` cells occupy. */
export const keepInGrid = ({ x, y }: Place, count: number, grid: Grid) => {
  'worklet';
  const first = getCell(0, grid);
  const right = getCell(COLUMNS - 1, grid).x;
  const bottom = getCell(count - 1, grid).y;
  return {
    x: Math.min(Math.max(x, first.x), right),
    y: Math.min(Math.max(y, first.y), bottom),
  };
};

/** The slot, of the first `count`, that a cell at this place in the grid lies nearest to. */
export const getNearestSlot = ({ x, y }: Place, count: number, grid: Grid): number => {
  'worklet';
  const { width, height } = measureCell(grid);
  const column = Math.round((x - grid.gap) / (width + grid.gap));
  const row = Math.round((y - grid.gap) / (height + grid.gap));
  return Math.min(row * COLUMNS + column, count - 1);
};

/** Moves an item to another index; the items in between shift by one. */
export const moveItem = <Item>(list: readonly Item[], from: number, to: number): Item[] => {
  'worklet';
  const moved = list.filter((_, index) => index !== from);
  moved.splice(to, 0, list[from]!);
  return moved;
};
