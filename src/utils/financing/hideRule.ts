import { CorvexLoanAPI } from '@packages/financing-client';
import { ValidationBuilder, ValidationResult } from '@packages/financing-client/validation';

import { sanitizeStringToNumber } from './numbers';

/** Whether a listing is too old, too cheap or too dear for a loan, so that no payment is shown. */
export function hideRule(year?: number | string, price?: string) {
  if (!year || !price) return true;
  const { result } = ValidationBuilder.New()
    .add(CorvexLoanAPI.validateYear(year))
    .add(CorvexLoanAPI.validateLoanAmount(sanitizeStringToNumber(price)))
    .build();
  return result === ValidationResult.Error;
}
