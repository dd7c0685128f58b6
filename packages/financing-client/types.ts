export const LoanTypes = { NEW: 'new', USED: 'used', REFINANCE: 'refinance' } as const;
export type LoanType = (typeof LoanTypes)[keyof typeof LoanTypes];

export const LoanPurpose = { RV: 'RV', BOAT: 'Boat', AIRCRAFT: 'Aircraft' } as const;
export type LoanPurposeValue = (typeof LoanPurpose)[keyof typeof LoanPurpose];

export const ValidationStatus = { SUCCESS: 'success', ERROR: 'error' } as const;
export type ValidationStatusValue = (typeof ValidationStatus)[keyof typeof ValidationStatus];

/** Parameters with a place in the path; they never go into a query. */
export const UrlPathParameter = {
  SOURCE: 'source',
  SUBSOURCE: 'subsource',
  PURPOSE: 'purpose',
  PROMOCODE: 'promocode',
} as const;

export interface LoanQueryParams {
  source?: number | string;
  subsource?: number | string;
  purpose?: LoanPurposeValue;
  promocode?: string;
  loanType?: LoanType;
  /** A score, or the text of its class such as "700-739". */
  ficoScore?: number | string;
  boatYear?: number;
  loanAmount?: number;
  /** Year, month and day joined by "-". */
  testDate?: string;
  lastName?: string;
  state?: string;
  email?: string;
  phone?: string;
  [further: string]: unknown;
}

export interface LoanRate {
  /** Yearly rate in percent. */
  teaserRate?: number;
}
