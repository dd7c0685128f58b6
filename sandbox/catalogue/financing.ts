/*
 * Works out what a boat costs per month as a loan with equal payments, for a single boat and for
 * the calculator route. Both go through monthlyPayment, where the amount alone decides the term.
 */
import type { Route } from '../http/types.ts';
import { asNumber } from '../http/values.ts';
import type { Boat } from './types.ts';

const YEARLY_RATE = 7.49;

/** Dearer boats are paid off over a longer time. */
const termInMonths = (amount: number) => (amount < 50_000 ? 180 : 240);

/** Lenders need to know where a boat lies. */
export function monthlyRate({ price, place }: Boat) {
  // A price of 0 counts as no price here, like a missing one.
  if (!price || !place) return undefined;
  return {
    price: Math.round(monthlyPayment(price)),
    conditions: { termInMonths: termInMonths(price), rateInPercentage: YEARLY_RATE },
  };
}

function monthlyPayment(amount: number): number {
  // Percent per year becomes a fraction per month: 7.49 / 1200 is about 0.00624. An amount of
  // 50,000 already gets the longer term of 240 months, which makes about 402 a month.
  const rate = YEARLY_RATE / 1200;
  return (amount * rate) / (1 - (1 + rate) ** -termInMonths(amount));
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
      const payment = Number(monthlyPayment(amount).toFixed(2));
      return { json: { rate: YEARLY_RATE, termInMonths: termInMonths(amount), payment } };
    },
  },
  { method: 'POST', path: '/financing/lead', handler: () => ({ json: { id: 1 } }) },
];
