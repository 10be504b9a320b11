/*
 * Translates one record to and from a plain map of text, number and null, and keeps it under a
 * single key. The `id` is neither written nor read, since a record on the device has none.
 */
import { Decimal } from 'decimal.js';
import { asModel, asNumber, asText, KubStorageProvider, optional, type StoredMap } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { parseDateTime, toIsoText } from 'sarvo_shared_core';
import { type GoldenFoo, goldenFoo } from '../domain/GoldenFoo.ts';

const key = 'kKeyModel';

/** Keeps one record on the device. */
export function goldenFooStorage(di: ServiceLocator) {
  const storage = di.get(KubStorageProvider);
  return {
    getModel: () => storage.get(key, asModel(fromMap)),
    setModel: (foo: GoldenFoo) => storage.insert(key, toMap(foo)),
  };
}

function fromMap({ phoneNumber, amount, dateTime }: StoredMap): GoldenFoo {
  // Compared with null further down, not tested for truth, so a stored 0 comes back as a `Decimal`
  // of 0.
  const storedAmount = optional(asNumber)(amount);
  const storedTime = optional(asText)(dateTime);
  return goldenFoo({
    phoneNumber: optional(asText)(phoneNumber) ?? undefined,
    amount: storedAmount === null ? undefined : new Decimal(storedAmount),
    dateTime: storedTime === null ? undefined : parseDateTime(storedTime),
  });
}

/**
 * Absent fields are written as null, which `fromMap` turns back into undefined.
 */
const toMap = ({ phoneNumber, amount, dateTime }: GoldenFoo): StoredMap => ({
  phoneNumber: phoneNumber ?? null,
  amount: amount?.toNumber() ?? null,
  dateTime: dateTime ? toIsoText(dateTime) : null,
});
