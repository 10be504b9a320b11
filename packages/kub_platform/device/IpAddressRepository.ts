/*
 * Fetches the text at the given URL and trims it. A failed connection or a status outside 200 to
 * 299 rejects, so callers must expect an error rather than null.
 */
import type { IIpAddressRepository } from './IIpAddressRepository.ts';

export class IpAddressRepository implements IIpAddressRepository {
  readonly #url: string;

  /** `url` answers with the asker's address as plain text. */
  constructor(url: string) {
    this.#url = url;
  }

  async getIpAddress(): Promise<string | null> {
    const response = await fetch(this.#url);
    if (!response.ok) throw new Error(`The address service answered ${response.status}`);
    return (await response.text()).trim();
  }
}
