/** How often the checks before the signature have run. They are not to send the customer round in circles. */
class LoanSignatureRetryCounter {
  #tries = 0;

  get tries(): number {
    return this.#tries;
  }

  addTry(): void {
    this.#tries++;
  }

  clearTry(): void {
    this.#tries = 0;
  }
}

const counters = new WeakMap<object, LoanSignatureRetryCounter>();

/** Each journey's screen has its own. */
export function retryCounterOf(screen: object): LoanSignatureRetryCounter {
  const counter = counters.get(screen) ?? new LoanSignatureRetryCounter();
  counters.set(screen, counter);
  return counter;
}
