import type { Decimal } from 'decimal.js';
import { record } from 'sarvo_bloc';
import { type DateTime, now } from 'sarvo_shared_core';

export interface GoldenFoo {
  /** None for the one that is kept on the device. */
  readonly id?: string | undefined;
  readonly phoneNumber?: string | undefined;
  readonly amount?: Decimal | undefined;
  readonly dateTime?: DateTime | undefined;
}

export const goldenFoo = <F extends GoldenFoo>(fields: F) => record('GoldenFoo', fields);

/** Those of customers are as `PhoneNumberConfig` has them. */
export const isPhoneNumber = (text: string) => /^0\d{9}$/.test(text);

/** Whether there are three days left until then. */
export const isLateEnough = (dateTime: DateTime) =>
  now().toPlainDate().until(dateTime.toPlainDate()).days >= 3;
