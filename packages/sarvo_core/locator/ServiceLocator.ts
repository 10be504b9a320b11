/** Names a dependency and carries its type: `const ILogger = token<ILogger>('ILogger')`. */
export interface Token<T> {
  readonly name: string;
  /** Never set: it only ties the token to its type. */
  readonly type?: (value: T) => T;
}

export function token<T>(name: string): Token<T> {
  return { name };
}

type Provide = () => unknown;

/**
 * The registry that packages fill at start-up and everything else resolves from.
 * Registering builds nothing; a later registration of the same token and name replaces the earlier one.
 */
export class ServiceLocator {
  readonly #providers = new Map<Token<unknown>, Map<string, Provide>>();
  readonly #lateRegistrations: ((key: Token<unknown>) => void)[] = [];

  registerSingleton<T>(key: Token<T>, value: T, instanceName?: string): void {
    this.#register(key, () => value, instanceName);
  }

  registerLazySingleton<T>(key: Token<T>, factory: () => T, instanceName?: string): void {
    let built: { readonly value: T } | undefined;
    this.#register(
      key,
      () => {
        built ??= { value: factory() };
        return built.value;
      },
      instanceName,
    );
  }

  registerFactory<T>(key: Token<T>, factory: () => T, instanceName?: string): void {
    this.#register(key, factory, instanceName);
  }

  /** Like `registerLazySingleton`; `callback` sees the instance once, before anyone else. */
  registerLazySingletonCallback<T>(
    key: Token<T>,
    factory: () => T,
    callback: (instance: T) => void,
    instanceName?: string,
  ): void {
    this.registerLazySingleton(key, withCallback(factory, callback), instanceName);
  }

  /** Like `registerFactory`; `callback` sees every new instance before anyone else. */
  registerFactoryCallback<T>(
    key: Token<T>,
    factory: () => T,
    callback: (instance: T) => void,
    instanceName?: string,
  ): void {
    this.registerFactory(key, withCallback(factory, callback), instanceName);
  }

  /** `register` is asked once a token is wanted that nobody registered: it may do so then. */
  registerLate(register: (key: Token<unknown>) => void): void {
    this.#lateRegistrations.push(register);
  }

  get<T>(key: Token<T>, instanceName = ''): T {
    const provide = this.#find(key as Token<unknown>, instanceName);
    if (provide === undefined) {
      throw new Error(`${key.name}${instanceName && ` "${instanceName}"`} is not registered`);
    }
    return provide() as T;
  }

  getIfRegistered<T>(key: Token<T>, instanceName?: string): T | undefined {
    return this.isRegistered(key, instanceName) ? this.get(key, instanceName) : undefined;
  }

  isRegistered<T>(key: Token<T>, instanceName = ''): boolean {
    return this.#find(key as Token<unknown>, instanceName) !== undefined;
  }

  #find(key: Token<unknown>, instanceName: string): Provide | undefined {
    if (!this.#providers.has(key)) for (const register of this.#lateRegistrations) register(key);
    return this.#providers.get(key)?.get(instanceName);
  }

  #register<T>(key: Token<T>, provide: Provide, instanceName = ''): void {
    const named = this.#providers.get(key as Token<unknown>) ?? new Map<string, Provide>();
    this.#providers.set(key as Token<unknown>, named.set(instanceName, provide));
  }
}

function withCallback<T>(factory: () => T, callback: (instance: T) => void): () => T {
  return () => {
    const instance = factory();
    callback(instance);
    return instance;
  };
}
