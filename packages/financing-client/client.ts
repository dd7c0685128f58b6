/*
 * Sends loan queries and leads to the financing service through axios. init must come first, as it
 * stores the instance whose base address the requests use. Each request is vetted, then its credit
 * score is turned into a class, and the parameters travel in a URL or, for a lead, in a POST body.
 * Failed checks reject with a plain string or a list of validation errors rather than an Error
 * object, so a caller's catch has to expect these.
 */
import { create as createHttpClient, type AxiosInstance, type AxiosResponse } from 'axios';

import { UrlPathParameter, type LoanQueryParams, type LoanRate } from './types';
import {
  findFICOClass,
  validate,
  validateFICO,
  validateLoanAmount,
  validateLoanType,
  validateTestDate,
  validateYear,
  ValidationResult,
} from './validation';

const API_ENDPOINTS = {
  RATES_CALCULATOR: '/rates-calculator',
  RATES: '/rates',
  LEAD: '/lead',
} as const;

const PATH_PARAMETERS = new Set<string>(Object.values(UrlPathParameter));

// A separate axios instance, so that defaults of the global one never reach the financing service.
let client: AxiosInstance | undefined;
const http = () => (client ??= createHttpClient());

/** Client of the financing service. Nothing is sent before its parameters pass validation. */
export class CorvexLoanAPI {
  private static instance: CorvexLoanAPI | undefined;

  static validateFICO = validateFICO;
  static validateYear = validateYear;
  static validateLoanAmount = validateLoanAmount;
  static validateLoanType = validateLoanType;
  static validateTestDate = validateTestDate;
  static validate = validate;

  constructor(readonly baseUrl = '') {}

  /**
   * A second call replaces the instance, and later requests go to the new address.
   */
  static init({ baseUrl }: { baseUrl: string }) {
    CorvexLoanAPI.instance = new CorvexLoanAPI(baseUrl);
  }

  /** The yearly rates offered for a kind of loan. */
  static async getRates(params: LoanQueryParams): Promise<LoanRate[]> {
    // Vetting has to precede formatting: a score of 599 would become empty text there, and
    // validate skips empty values instead of refusing them.
    CorvexLoanAPI.vet(params, ['source', 'subsource', 'purpose', 'loanType']);
    const query = CorvexLoanAPI.formatParams(params);
    return (await http().get(await CorvexLoanAPI.getUrl(query, API_ENDPOINTS.RATES))).data;
  }

  /** Offers worked out for a credit score. */
  static async getLoanResults(params: LoanQueryParams): Promise<unknown> {
    CorvexLoanAPI.vet(params, ['source', 'subsource', 'purpose', 'ficoScore']);
    const query = CorvexLoanAPI.formatParams(params);
    return (await http().get(await CorvexLoanAPI.getUrl(query, API_ENDPOINTS.RATES_CALCULATOR)))
      .data;
  }

  /**
   * Resolves to the whole response, so callers can read the status, whereas the two queries
   * resolve to the data alone.
   */
  static async sendLeadRequest(params: LoanQueryParams): Promise<AxiosResponse<unknown>> {
    const { baseUrl } = CorvexLoanAPI.vet(params, ['lastName']);
    return http().post(`${baseUrl}${API_ENDPOINTS.LEAD}`, CorvexLoanAPI.formatParams(params));
  }

  /** Whether all the named parameters are defined; their values are not checked. */
  static hasMinimumParameters(params: LoanQueryParams, names: readonly string[]) {
    // Zero, null and empty text count as defined.
    return names.every((name) => params[name] !== undefined);
  }

  static formatParams(params: LoanQueryParams): LoanQueryParams {
    // A copy is returned in both cases, so the caller's object stays unchanged.
    if (!params.ficoScore) return { ...params };
    return { ...params, ficoScore: CorvexLoanAPI.createFICOScoreRangeString(params.ficoScore) };
  }

  /** The class of a score as text, "700-739" for 720; empty when it lies in none. */
  static createFICOScoreRangeString(score: number | string) {
    // Parsing stops at the dash, so "700-739" reads as 700 and finds its own class again.
    return findFICOClass(parseInt(String(score), 10))?.join('-') ?? '';
  }

  static async getUrl(params: LoanQueryParams, endpoint: string) {
    const { source, subsource, purpose } = params;
    const { baseUrl } = CorvexLoanAPI.current();
    // The base address must be absolute, or the URL constructor throws. It also encodes blanks in
    // the path.
    const address = new URL(`${baseUrl}${endpoint}/${source}/${subsource}/${purpose}`);
    const query = new URLSearchParams();
    for (const [name, value] of Object.entries(params)) {
      // Falsy values such as 0 and empty text are left out; the rest keep the order of the fields.
      if (value && !PATH_PARAMETERS.has(name)) query.append(name, String(value));
    }
    return `${address}?${query}`;
  }

  private static current() {
    if (!CorvexLoanAPI.instance) throw 'API not initialized';
    return CorvexLoanAPI.instance;
  }

  private static vet(params: LoanQueryParams, required: readonly string[]) {
    const client = CorvexLoanAPI.current();
    // Presence is checked separately because validate passes over parameters that are not set.
    if (!CorvexLoanAPI.hasMinimumParameters(params, required)) {
      throw 'Missing required parameters.';
    }
    const { result, errors } = validate(params);
    if (result === ValidationResult.Error) throw errors;
    return client;
  }
}
