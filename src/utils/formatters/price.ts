/*
 * Formats amounts as whole, comma-grouped numbers behind a currency symbol.
 */
import { CurrencySymbols } from '@/shared/constants';

export const groupThousands = (digits: number | string) =>
  String(digits).replace(/\B(?=(\d{3})+$)/g, ',');

/** "$1,250,000"; empty text when the amount holds no number. */
export function formatPrice(
  amount: number | string | null | undefined,
  currency: keyof typeof CurrencySymbols,
) {
  // Symbols and commas go first: "$1,250.50" is read as 1250.5 and shown as 1,251.
  const number = parseFloat(String(amount ?? '').replace(/[^\d.]/g, ''));
  if (Number.isNaN(number)) return '';
  return `${CurrencySymbols[currency]}${groupThousands(Math.round(number))}`;
}
