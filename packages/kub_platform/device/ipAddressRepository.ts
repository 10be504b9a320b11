import type { IIpAddressRepository } from './IIpAddressRepository.ts';

/** `url` answers with the asker's address as plain text. */
export const ipAddressRepository = (url: string): IIpAddressRepository => ({
  async getIpAddress() {
    const response = await fetch(url);
    if (!response.ok) throw new Error(`The address service answered ${response.status}`);
    return (await response.text()).trim();
  },
});
