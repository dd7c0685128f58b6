/**
 * The first number in a text: "$12abc" reads 12. A comma or blank before three digits groups
 * thousands; any other comma is a decimal one.
 */
const readNumber = (text: string): number | undefined => {
  const plain = text.replace(/[\s,](?=\d{3})/g, '').replace(',', '.');
  const number = Number.parseFloat(plain.replace(/^[^\d.-]+/, ''));
  return Number.isNaN(number) ? undefined : number;
};

export const formatNumeric = (value: number | null | undefined): string =>
  value === null || value === undefined || Number.isNaN(value) ? '' : String(value);

/** Thousands in groups, a fraction as it is. */
export const groupThousands = (text: string): string =>
  text.replaceAll(',', '').replace(/^-?\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));

export const formatPrice = (value: number | null | undefined): string =>
  groupThousands(formatNumeric(value));

type Change = (value: number | null) => void;

/** Calls `onChange` with the typed number, with null for empty text, and not at all otherwise. */
export const handleNumericChange = (text: string, onChange: Change): void => {
  const number = text === '' ? null : readNumber(text);
  if (number !== undefined) onChange(number);
};

/** A point before exactly three digits groups thousands; without such a point, every comma does. */
export const handlePriceChange = (text: string, onChange: Change): void => {
  const ungrouped = text.replace(/\.(?=\d{3}(?!\d))/g, '');
  handleNumericChange(ungrouped === text ? text.replaceAll(',', '') : ungrouped, onChange);
};
