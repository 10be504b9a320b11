/** A phone number from an address book as it is dialled in Vietnam. One of another country stays none of this one. */
export function formatVnNumber(text: string): string {
  const digits = text.replace(/\D/g, '');
  const isForeign = /^(?:\+|00)(?!84)/.test(text.replace(/[^\d+]/g, ''));
  return digits.length < 10 || isForeign ? digits : `0${digits.slice(-9)}`;
}
