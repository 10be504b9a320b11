import { useState } from 'react';
import { useL10n } from 'sarvo_l10n';
import { numberSymbols } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import type { TextEditingController } from '../editing/TextEditingController.ts';
import { useText } from '../editing/useEditing.ts';
import { type AmountLimits, amountIn } from './editAmount.ts';

/** What counts of the amount in a field, and what the field says of the rest. `onRead` is for its formatter. */
export function useTypedAmount(controller: TextEditingController, limits: Omit<AmountLimits, 'onRead'>) {
  const { locale, maxDigits = Number.POSITIVE_INFINITY, maxValue = Number.POSITIVE_INFINITY } = limits;
  const l10n = useL10n(L10nSarvoUi);
  const text = useText(controller);
  const [isTaken, onRead] = useState(true);
  const isAbove = (shown: string) => Number(amountIn(shown)) > maxValue;
  // Nobody means such an amount, and no shorter one may take its place.
  const isTooLong = (shown: string) => amountIn(shown).length > maxDigits && !isAbove(shown);
  const hasDecimals = text.includes(numberSymbols[locale].decimal);
  return {
    onRead,
    isAbove,
    isTooLong: isTooLong(text),
    /** Comes before whatever the owner of the field says. */
    problem: isTaken ? isTooLong(text) && l10n.tooManyDigits(maxDigits) : l10n.pastedNotTaken,
    hint: hasDecimals && l10n.wholeNumbersOnly,
    /** The digits that the owner gets to know. */
    told: (typed: string) => (isTooLong(typed) ? '' : amountIn(typed)),
  };
}
