import { useState } from 'react';
import { useL10n } from 'sarvo_l10n';
import { type NumberLocale, numberSymbols } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import type { TextEditingController } from '../editing/TextEditingController.ts';
import { useText } from '../editing/useEditing.ts';

/** Why a field has another amount than was typed or pasted. `onRead` is for its formatter. */
export function useAmountHint(controller: TextEditingController, locale: NumberLocale) {
  const l10n = useL10n(L10nSarvoUi);
  const [isTaken, onRead] = useState(true);
  const hasDecimals = useText(controller).includes(numberSymbols[locale].decimal);
  const hint = isTaken ? hasDecimals && l10n.wholeNumbersOnly : l10n.pastedNotTaken;
  return { hint: hint || undefined, onRead };
}
