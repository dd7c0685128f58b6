/*
 * Turns loosely filled owner and sales rep records into display texts. Address and broker name
 * share joinTexts, which trims the parts and drops blank ones before joining, so no stray
 * separators appear.
 */
import type { BoatOwner, BoatSalesRep } from '@/utils/boats/types';
import { getPhoneDigitsForCall } from '@/utils/contactDetails';

/**
 * Null, undefined and an empty text give the fallback, while 0 and false become "0" and "false".
 */
export const toStringOrDefault = (value: unknown, fallback = '') => String(value ?? '') || fallback;

const joinTexts = (texts: unknown[], separator: string) =>
  texts
    .map((text) => toStringOrDefault(text).trim())
    .filter(Boolean)
    .join(separator);

/** "(555) 010-2000"; a number of any other length stays as it came. */
export function formatUSPhone(phone?: string) {
  const digits = getPhoneDigitsForCall(phone);
  return digits.length === 10
    ? `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`
    : (phone ?? '');
}

/** "1 Sample Dock, Stuart, FL 34994" */
export function formatAddress(location?: BoatOwner['location']) {
  const { street, city, state, zip } = location?.address ?? {};
  // State and zip are joined first, as one part: with zip 34994 alone the result is "34994",
  // without a leading comma.
  return joinTexts([street, city, joinTexts([state, zip], ' ')], ', ');
}

export const formatBrokerName = ({ firstName, lastName }: BoatSalesRep) =>
  joinTexts([firstName, lastName], ' ') || 'Sales Representative';

export const selectLogoUrl = (logos?: BoatOwner['logos']) => logos?.default || logos?.enhanced;

export const capitalizeWords = (text: string) =>
  text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());
