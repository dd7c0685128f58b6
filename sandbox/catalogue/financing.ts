import type { Route } from '../http/types.ts';
import { asNumber } from '../http/values.ts';
import type { Boat } from './types.ts';

const YEARLY_RATE = 7.49;
const TERM_IN_MONTHS = 240;

/** Lenders need to know where a boat lies. */
export function monthlyRate({ price, place }: Boat) {
  if (!price || !place) return undefined;
  return {
    price: Math.round(monthlyPayment(price, TERM_IN_MONTHS)),
    conditions: { termInMonths: TERM_IN_MONTHS, rateInPercentage: YEARLY_RATE },
  };
}

function monthlyPayment(amount: number, months: number): number {
  const rate = YEARLY_RATE / 1200;
  return (amount * rate) / (1 - (1 + rate) ** -months);
}

export const financingRoutes: Route[] = [
  {
    method: 'GET',
    path: '/financing/rates/:source/:subsource/:purpose',
    handler: () => ({ json: [{ teaserRate: YEARLY_RATE }] }),
  },
  {
    method: 'GET',
    path: '/financing/rates-calculator/:source/:subsource/:purpose',
    handler: ({ query }) => {
      const amount = asNumber(query.loanAmount) ?? 50_000;
      const payment = monthlyPayment(amount, TERM_IN_MONTHS).toFixed(2);
      return {
        json: { rate: YEARLY_RATE, termInMonths: TERM_IN_MONTHS, payment: Number(payment) },
      };
    },
  },
  { method: 'POST', path: '/financing/lead', handler: () => ({ json: { id: 1 } }) },
];
