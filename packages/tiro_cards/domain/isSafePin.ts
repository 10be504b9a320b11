/** No PIN that others would try first: no run such as 3456 or 6543, and no digit more than twice. */
export function isSafePin(pin: string): boolean {
  const digits = Array.from(pin, Number);
  const isRun = (step: number) =>
    digits.every((digit, index) => index === 0 || digit === Number(digits[index - 1]) + step);
  const isRare = digits.every((digit) => digits.filter((it) => it === digit).length <= digits.length / 2);
  return /^\d{4}$/.test(pin) && !isRun(1) && !isRun(-1) && isRare;
}
