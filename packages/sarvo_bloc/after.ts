/** A longer timer would run out at once. */
const longestTimer = 2 ** 31 - 1;

/** Does it in so many milliseconds, however many the back-end or a setting says. Gives a way to call it off. */
export function after(milliseconds: number, action: () => void): () => void {
  const timer = setTimeout(action, Math.min(milliseconds, longestTimer));
  return () => clearTimeout(timer);
}
