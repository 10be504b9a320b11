import { Decimal } from 'decimal.js';
import { asNumber, asText, optional, type StoredMap } from 'kub_storage';
import { record } from 'sarvo_bloc';
import { type DateTime, parseDateTime, toIsoText } from 'sarvo_shared_core';

interface GoldenFooFields {
  readonly phoneNumber?: string | undefined;
  readonly amount?: Decimal | undefined;
  readonly dateTime?: DateTime | undefined;
}

export type GoldenFoo = Readonly<GoldenFooFields>;

export const goldenFoo = (fields: GoldenFooFields): GoldenFoo => record('GoldenFoo', fields);

export const isPhoneNumber = (text: string) => /^0\d{9}$/.test(text);

export const fromMap = (map: StoredMap): GoldenFoo => {
  const amount = optional(asNumber)(map.amount);
  const dateTime = optional(asText)(map.dateTime);
  return goldenFoo({
    phoneNumber: optional(asText)(map.phoneNumber) ?? undefined,
    amount: amount === null ? undefined : new Decimal(amount),
    dateTime: dateTime === null ? undefined : parseDateTime(dateTime),
  });
};

export const toMap = ({ phoneNumber, amount, dateTime }: GoldenFoo): StoredMap => ({
  phoneNumber: phoneNumber ?? null,
  amount: amount?.toNumber() ?? null,
  dateTime: dateTime ? toIsoText(dateTime) : null,
});
