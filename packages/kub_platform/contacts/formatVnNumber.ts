/** "+84 912 345 678" as Vietnamese write it at home: "0912345678". What is too short for that stays. */
export function formatVnNumber(text: string): string {
  const digits = text.replace(/\D/g, '');
  return digits.length < 10 ? digits : `0${digits.slice(-9)}`;
}
