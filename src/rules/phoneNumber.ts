import {
  getCountryCallingCode,
  isSupportedCountry,
  type PhoneNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max';

const valid = (number: PhoneNumber | undefined) => (number?.isValid() ? number.number : undefined);

const validMobile = (number: PhoneNumber | undefined) =>
  number?.getType() === 'MOBILE' ? valid(number) : undefined;

/**
 * The number in its international form, such as `+4915112345678`, however it was typed: with or
 * without its first zero, its country's code, and blanks. Undefined if there is no such number.
 */
export function internationalNumber(typed: string, country: string): string | undefined {
  if (!isSupportedCountry(country)) return undefined;
  const number = parsePhoneNumberFromString(typed, country);

  // `49151…` may also be a number of a place whose code begins with 49. Codes go to mobile phones.
  const digits = typed.replace(/\D/g, '');
  const withCode = digits.startsWith(getCountryCallingCode(country))
    ? parsePhoneNumberFromString(`+${digits}`)
    : undefined;
  return validMobile(number) ?? validMobile(withCode) ?? valid(number);
}
