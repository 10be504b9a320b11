let last: Promise<unknown> = Promise.resolve();

/** Runs tasks one after another. */
export function oneAtATime<T>(task: () => Promise<T>): Promise<T> {
  const run = last.then(task);
  last = run.catch(() => undefined);
  return run;
}
