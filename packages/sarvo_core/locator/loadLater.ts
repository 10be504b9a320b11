type Service = Readonly<Record<PropertyKey, (...values: unknown[]) => unknown>>;

/** What a method of the service may answer. */
type Answer<T> = {
  [K in keyof T]: T[K] extends (...values: never[]) => Promise<infer A> ? A : never;
}[keyof T];

/**
 * Stands in for a service whose methods are all asynchronous. Its code loads with the first call, so that
 * registering it costs the start nothing. Calls are answered with `missing` while the code can't be loaded.
 */
export function loadLater<T extends object>(load: () => Promise<T>, missing: Answer<T>): T {
  let loading: Promise<T> | undefined;
  const open = () => {
    loading ??= load();
    return loading as Promise<unknown> as Promise<Service>;
  };
  const call = async (name: PropertyKey, values: unknown[]) => {
    const service = await open().catch(() => undefined);
    if (service) return service[name]?.(...values);
    loading = undefined; // The next call tries again.
    return missing;
  };
  return new Proxy({} as T, {
    // A promise may be made of it: it must not take the service for another.
    get: (_, name) => (name === 'then' ? undefined : (...values: unknown[]) => call(name, values)),
  });
}
