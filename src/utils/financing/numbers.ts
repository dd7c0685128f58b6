const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

/** "$1,234.50" */
export const priceFormatter = (amount: number) => dollars.format(amount);

/** "$125,000" is 125000; a text without digits is 0. */
export const sanitizeStringToNumber = (text: string) => Number(text.replace(/[^\d.]/g, ''));

/** Takes a decimal comma too; 0 when the text begins with no number. */
export const convertToFloat = (text: string) => parseFloat(text.replace(',', '.')) || 0;

export const calculateTermInYears = (months: number) => Math.floor(months / 12);

export const calculateYearToMonth = (years: string) => Number(years) * 12;

/** As typed into a field of dollars: "$1,500.50", "1500,5". Never below zero. */
export const dollarsToFloat = (text: string) =>
  Math.max(0, convertToFloat(text.replace(/[$\s]|,(?=\d{3}(?!\d))/g, '')));
