/*
 * Builds a record of limits by type. Each entry gives one pair or none, and `Object.fromEntries`
 * keeps the last pair where a type comes twice.
 */
import { readDateTime } from 'sarvo_shared_core';
import type { CardSpendingLimitDto } from 'selfcareapi/cardContracts';
import { isLimitType, type SpendingLimits } from '../domain/SpendingLimit.ts';

/** Limits that the app doesn't know are left out. */
export const toSpendingLimits = (dtos: readonly CardSpendingLimitDto[]): SpendingLimits =>
  Object.fromEntries(
    dtos.flatMap(
      ({ limitTypeId: type, activeValue = 0, defaultValue = activeValue, maximumValue = 0, ...limit }) => {
        if (!isLimitType(type)) return [];
        const isTemporary = limit.isSettingLimit ?? false;
        // An end counts only for a temporary limit, even if the back-end sends a date for another.
        const endsOn = isTemporary ? toDay(limit.activeLimit?.validTo) : undefined;
        // Without a default, the active value is also the usual one.
        const values = {
          value: Number(activeValue),
          usual: Number(defaultValue),
          highest: Number(maximumValue),
        };
        return [[type, { type, ...values, isTemporary, endsOn }]];
      },
    ),
  );

export const toDay = (text: string | undefined) => readDateTime(text)?.toPlainDate();
