/*
 * Lets the customer pick a phone number through the native module and brings it into its national
 * form. Calls made while the picker is open share one request, and the log learns whether a number
 * came, not which.
 */
import type { Logger, PhoneNumberConfig } from 'sarvo_shared_core';
import { deviceData } from './deviceData';
import type { IDeviceData } from './IDeviceData.ts';
import type { ISimService } from './ISimService.ts';

export class SimService implements ISimService {
  readonly #logger: Logger;
  readonly #config: PhoneNumberConfig;
  readonly #device: IDeviceData | null;
  #request: Promise<string | null> | undefined;

  constructor(logger: Logger, config: PhoneNumberConfig, device: IDeviceData | null = deviceData) {
    this.#logger = logger;
    this.#config = config;
    this.#device = device;
  }

  getPhoneNumberFromGoogleApi(): Promise<string | null> {
    // `finally` empties the field after a failure too, so that the next call opens the picker
    // again instead of getting the old error.
    this.#request ??= this.#pick().finally(() => {
      this.#request = undefined;
    });
    return this.#request;
  }

  normalizePhone(phone: string | null): string | null {
    if (phone === null) return null;
    const { phoneNumberPattern, phoneNumberLength, country } = this.#config;
    const digits = phone.replaceAll(/\s/g, '');
    const national = digits.replace(`+${country.phoneCode}`, '0');
    // The number as picked is tried first, then the one with its country code replaced: "+84 901
    // 234 567" becomes "+84901234567", then "0901234567". If neither fits the pattern, the last
    // digits stay, so with a length of 10 "+1 555 012 34567" gives "5501234567".
    return (
      [digits, national].find((text) => phoneNumberPattern.test(text)) ?? digits.slice(-phoneNumberLength)
    );
  }

  async #pick(): Promise<string | null> {
    if (this.#device === null) return null;
    const phone = this.normalizePhone(await this.#device.getPhoneNumberHint());
    this.#logger.i(`Picked phone number: ${phone === null ? 'none' : 'one'}`);
    return phone;
  }
}
