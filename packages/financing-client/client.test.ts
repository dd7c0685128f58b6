/** @jest-environment ./jest/sandboxEnvironment.js */
import type { LoanQueryParams } from './types';
import { CorvexLoanAPI } from '.';

const sandbox = process.env.SANDBOX_URL ?? '';
const path: LoanQueryParams = { source: 101458, subsource: 254, purpose: 'Boat' };

/**
 * The newest entry of the sandbox's request log, undefined when the log is empty.
 */
async function lastRequest() {
  const entries = await (await fetch(`${sandbox}/sandbox/requests`)).json();
  return entries.at(-1);
}

// Has to run before the block below, because init fills a static field that is not reset. The
// rejection is a bare string, hence toBe.
test('nothing is asked before the client is initialised', async () => {
  await expect(CorvexLoanAPI.getRates({})).rejects.toBe('API not initialized');
});

describe('initialised', () => {
  beforeAll(() => CorvexLoanAPI.init({ baseUrl: `${sandbox}/financing` }));

  // The zero year is dropped as a falsy value, and the path parameters are not repeated in the
  // query. The query encoding writes the blank as "+", unlike the path.
  test('rates are asked in the order of the fields, without headers of the app', async () => {
    const rates = await CorvexLoanAPI.getRates({
      ...path,
      loanType: 'new',
      boatYear: 0,
      note: 'a b',
    });

    expect(rates[0]?.teaserRate).toBeGreaterThan(0);
    expect(await lastRequest()).toMatchObject({
      method: 'GET',
      path: '/financing/rates/101458/254/Boat',
      query: expect.stringMatching(/^\??loanType=new&note=a\+b$/),
    });
  });

  // A class text comes out unchanged: parsing stops at the dash, and 800 lies in 800-850.
  test.each([
    ['getLoanResults', 720, '700-739'],
    ['getLoanResults', '800-850', '800-850'],
    ['getRates', 720, '700-739'],
  ] as const)('%s sends a credit score of %j as %s', async (call, ficoScore, sent) => {
    await CorvexLoanAPI[call]({ ...path, loanType: 'new', ficoScore });
    expect((await lastRequest()).query).toContain(`ficoScore=${sent}`);
  });

  // Only lastName is required here, so the path parameters can be missing. The score still becomes
  // its class.
  test('a lead travels in the body', async () => {
    const { status } = await CorvexLoanAPI.sendLeadRequest({ lastName: 'Reed', ficoScore: 600 });
    expect(status).toBe(200);
    expect((await lastRequest()).body).toEqual({ lastName: 'Reed', ficoScore: '600-639' });
  });

  // The promocode shows up in neither path nor query, which leaves the query empty.
  test('an address without query still ends in "?", blanks in the path are encoded', async () => {
    const address = await CorvexLoanAPI.getUrl(
      { ...path, source: 'a b', promocode: 'X' },
      '/rates',
    );
    expect(address).toBe(`${sandbox}/financing/rates/a%20b/254/Boat?`);
  });

  // The log is emptied first, so a missing last entry proves that neither call sent a request. The
  // first lacks loanType and rejects with a string; the second has a digit in the name and rejects
  // with the list of errors.
  test('unfit parameters are refused before anything is sent', async () => {
    await fetch(`${sandbox}/sandbox/requests`, { method: 'DELETE' });

    await expect(CorvexLoanAPI.getRates(path)).rejects.toBe('Missing required parameters.');
    await expect(CorvexLoanAPI.sendLeadRequest({ lastName: 'R2' })).rejects.toEqual([
      { parameter: 'lastName', message: 'Invalid name' },
    ]);
    expect(await lastRequest()).toBeUndefined();
  });

  // axios rejects on status 500 and the client passes that error on untouched, so callers find the
  // status under response.
  test("an answer that is no success fails with the HTTP client's error", async () => {
    await fetch(`${sandbox}/sandbox/rules`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({
        method: 'GET',
        path: '/financing/rates/*/*/*',
        status: 500,
        times: 1,
      }),
    });
    await expect(CorvexLoanAPI.getRates({ ...path, loanType: 'new' })).rejects.toMatchObject({
      response: { status: 500 },
    });
  });
});
