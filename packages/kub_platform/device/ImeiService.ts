import { token } from 'sarvo_core';
import { deviceData } from './deviceData';
import type { IDeviceData } from './IDeviceData.ts';

/** The phone's IMEI numbers, read once. */
export class ImeiService {
  readonly #device: IDeviceData | null;
  #imeis: readonly string[] | null = null;

  constructor(device: IDeviceData | null = deviceData) {
    this.#device = device;
  }

  /** Empty where the system has none to give. */
  async getImeis(checkPermission = true): Promise<readonly string[] | null> {
    this.#imeis ??= this.#device === null ? [] : await this.#device.getImeis(checkPermission);
    return this.#imeis;
  }
}
export const ImeiServiceToken = token<ImeiService>('ImeiService');
