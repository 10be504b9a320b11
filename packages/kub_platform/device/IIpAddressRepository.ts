import { token } from 'sarvo_core';

export interface IIpAddressRepository {
  /** The device's public IPv4 address. */
  getIpAddress(): Promise<string | null>;
}
export const IIpAddressRepository = token<IIpAddressRepository>('IIpAddressRepository');
