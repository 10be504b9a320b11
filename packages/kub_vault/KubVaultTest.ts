/*
 * Answers vault lookups from a plain object instead of the native library.
 */
import type { IKubVault, KubVaultType } from './IKubVault.ts';

const placeholder = 'test';

/** For tests, and for running the app against stand-ins. */
export class KubVaultTest implements IKubVault {
  readonly #items: Partial<Record<KubVaultType, string>>;

  /**
   * Given items replace the defaults and are not merged with them: with only `trueidAppIdDebug`
   * given, `finboxApiKeyDebug` gives null.
   */
  constructor(
    items: Partial<Record<KubVaultType, string>> = {
      hypervergeReleaseAppId: placeholder,
      hypervergeDebugAppId: placeholder,
      hypervergeReleaseAppKey: placeholder,
      hypervergedebugAppKey: placeholder,
      finboxApiKeyDebug: placeholder,
    },
  ) {
    this.#items = items;
  }

  get(slot: KubVaultType): string | null {
    return this.#items[slot] ?? null;
  }
}
