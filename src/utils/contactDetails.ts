const EMAIL_PATTERN =
  /^(?:"[^"]+"|[^\s<>()[\]\\.,;:@"]+(?:\.[^\s<>()[\]\\.,;:@"]+)*)@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/i;

export const validateEmail = (text: string | null | undefined): boolean =>
  EMAIL_PATTERN.test(text ?? '');

/** 5550101234 reads 555-010-1234; a number being typed reads as its groups so far. */
export const phoneFormatter = (digits: string): string =>
  (digits.slice(0, 7).match(/.{1,3}/g) ?? []).join('-') + digits.slice(7, 10);

/** Every digit, for the dialer. Backends know phone numbers as numbers, too. */
export const getPhoneDigitsForCall = (text: string | number | null | undefined): string =>
  String(text ?? '').replace(/\D/g, '');

/** The ten digits of a phone number, without the country code that an address book puts first. */
export const phoneParser = <Text extends string | null | undefined>(text: Text): Text | string =>
  text
    ? getPhoneDigitsForCall(text)
        .replace(/^1(?=\d{10})/, '')
        .slice(0, 10)
    : text;

/** Where the backend knows it as a number, a zip code has lost its leading zeros. */
export const readZip = (zip: string | number | null | undefined): string =>
  zip && typeof zip === 'number' ? String(zip).padStart(5, '0') : String(zip || '');

export const VALID_PHONE_PATTERN_REGEX = /^[0-9]{10}$/;
