/**
 * A phone number from an address book as it is dialled in Vietnam. One of another country stays none of this one, and a
 * landline no mobile number.
 */
export function formatVnNumber(text: string): string {
  const digits = text.replace(/\D/g, '');
  const isForeign = /^(?:\+|00)(?!84)/.test(text.replace(/[^\d+]/g, ''));
  if (digits.length < 10 || isForeign) return digits;
  return digits.replace(/^0*(?:84)?0?(?=\d{9,10}$)/, '0');
}
