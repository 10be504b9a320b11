interface Teller {
  tell(): void;
}

let changed: Set<Teller> | undefined;

/** Runs a change. Listeners hear of it once, when every value that depends on it is new. */
export function settle(change: () => void): void {
  if (changed !== undefined) {
    change();
    return;
  }
  const tellers = new Set<Teller>();
  changed = tellers;
  try {
    change();
  } finally {
    changed = undefined;
    for (const teller of tellers) teller.tell();
  }
}

export function tellWhenSettled(teller: Teller): void {
  if (changed === undefined) teller.tell();
  else changed.add(teller);
}
