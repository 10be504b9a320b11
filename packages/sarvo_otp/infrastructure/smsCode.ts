/** Phones offer a code that arrives above the keyboard, by themselves. */
export function listenForSmsCode(_onCode: (code: string) => void): () => void {
  return () => {};
}
