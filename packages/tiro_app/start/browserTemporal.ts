/** In browsers, this is what `temporal-polyfill` brings (`metro.config.cjs`). */
export const Temporal: unknown = Reflect.get(globalThis, 'Temporal');
