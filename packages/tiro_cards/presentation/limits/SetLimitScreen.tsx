/*
 * Lets the customer enter a new value and a last day for a limit, asks whether it is meant, and
 * sends it. The form itself is drawn by SetLimitView; its entries are kept here. Sending is left
 * to `useLimitOrder`, whose end decides between a failure message, the success screen and staying
 * here.
 */
import { useState } from 'react';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mediumDate, now } from 'sarvo_shared_core';
import { showQuestion } from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { startOfNew } from '../../domain/SpendingLimit.ts';
import type { SetLimitArguments } from '../../domain/screens.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';
import { limitSettings } from './limitSettings.ts';
import { perDay } from './limitTexts.ts';
import { SetLimitView } from './SetLimitView.tsx';
import { useLimitOrder } from './useLimitOrder.ts';

/** Sets one of a card's limits for some days. Only a raised one asks for a one-time code. */
export function SetLimitScreen({ pcid, limit, total }: SetLimitArguments) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroCards);
  const [value, setValue] = useState<number>();
  const [endsOn, setEndsOn] = useState<Temporal.PlainDate>();
  // Worked out from the limit and today rather than entered, so the customer only chooses the end.
  const startsOn = startOfNew(limit, now().toPlainDate());

  const { submit, isSending } = useLimitOrder(pcid, limit);
  const save = async () => {
    // Both entries are needed. The value is compared with undefined because 0 is a number too: "0"
    // becomes 0 and passes, while an emptied field becomes undefined and stops here.
    if (value === undefined || !endsOn) return;
    const isMeant = await showQuestion(navigator, {
      title: l10n.tiroCardsSetAmountConfirmPopupTitle,
      text: l10n.tiroCardsSetAmountConfirmPopupDescription(perDay(limit.type, value), mediumDate(endsOn)),
      button: l10n.tiroCardsSetAmountConfirmPopupConfirmButton,
      otherButton: l10n.tiroCardsSetAmountConfirmPopupCancelButton,
      testID: '__confirmLimit__',
    });
    if (!isMeant) return;
    // Built once after the yes, so what is sent is also what the success screen can fall back on.
    const wished = { type: limit.type, value, startsOn, endsOn };
    const end = await submit(wished);
    // The page stays open with its entries, so the customer can change them and try again.
    if (end.is === 'refused') return showCardFailure(navigator, end.failure, 'setLimit');
    // Any end that is neither refused nor done leaves the form as it is, without a message.
    if (end.is !== 'done') return;
    const [, successScreen] = limitSettings[limit.type].screens;
    // The reply comes first, as it may differ from the wish.
    void navigator.pushTyped(successScreen, { arguments: { limit: end.reply ?? wished } });
  };
  return (
    <SetLimitView
      limit={limit}
      total={total}
      value={value}
      startsOn={startsOn}
      endsOn={endsOn}
      isLoading={isSending}
      onValueChanged={(digits) => setValue(digits ? Number(digits) : undefined)}
      onEndChanged={setEndsOn}
      onSave={save}
    />
  );
}
