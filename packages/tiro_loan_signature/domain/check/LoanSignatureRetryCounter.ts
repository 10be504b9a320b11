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

/** Each journey's screen has its own. */
function countersOfScreens() {
  const counters = new WeakMap<object, LoanSignatureRetryCounter>();
  return (screen: object): LoanSignatureRetryCounter => {
    const counter = counters.get(screen) ?? new LoanSignatureRetryCounter();
    counters.set(screen, counter);
    return counter;
  };
}

export const retryCounterOf = countersOfScreens();

/** How often the step in which the contract is signed has ended. It may take the back-end a few times to go on. */
export const signCounterOf = countersOfScreens();
