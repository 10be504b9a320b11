import { useState } from 'react';
import { Submission, useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mediumDate, now } from 'sarvo_shared_core';
import { showQuestion } from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { type NewLimit, startOfNew } from '../../domain/SpendingLimit.ts';
import type { SetLimitArguments } from '../../domain/screens.ts';
import { CardRepositoryToken } from '../../infrastructure/CardRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { proveCustomer } from '../actions/proveCustomer.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';
import { limitSettings } from './limitSettings.ts';
import { perDay } from './limitTexts.ts';
import { SetLimitView } from './SetLimitView.tsx';

/** Sets one of a card's limits for some days. Only a higher one asks for a one-time code. */
export function SetLimitScreen({ pcid, limit, total }: SetLimitArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroCards);
  const [value, setValue] = useState<number>();
  const [endsOn, setEndsOn] = useState<Temporal.PlainDate>();
  const startsOn = startOfNew(limit, now().toPlainDate());

  const submission = useOwnBloc(
    () =>
      new Submission(async (wished: NewLimit) => {
        const isRaised = wished.value > limit.value;
        const proof = isRaised ? await proveCustomer(core, 'setCardLimit') : undefined;
        if (isRaised && !proof) return undefined;
        return di.get(CardRepositoryToken).addSpendingLimit(pcid, wished, proof);
      }),
  );
  const save = async () => {
    if (value === undefined || !endsOn) return;
    const isMeant = await showQuestion(navigator, {
      title: l10n.tiroCardsSetAmountConfirmPopupTitle,
      text: l10n.tiroCardsSetAmountConfirmPopupDescription(perDay(limit.type, value), mediumDate(endsOn)),
      button: l10n.tiroCardsSetAmountConfirmPopupConfirmButton,
      otherButton: l10n.tiroCardsSetAmountConfirmPopupCancelButton,
      testID: '__confirmLimit__',
    });
    if (!isMeant) return;
    const result = await submission.submit({ type: limit.type, value, startsOn, endsOn });
    if (!result) return;
    if (result.isErr()) return showCardFailure(navigator, result.error, 'setLimit');
    const [, successScreen] = limitSettings[limit.type].screens;
    void navigator.pushTyped(successScreen, { arguments: { limit: result.value } });
  };
  return (
    <SetLimitView
      limit={limit}
      total={total}
      value={value}
      startsOn={startsOn}
      endsOn={endsOn}
      isLoading={useBloc(submission).isLoading}
      onValueChanged={(digits) => setValue(digits ? Number(digits) : undefined)}
      onEndChanged={setEndsOn}
      onSave={save}
    />
  );
}
