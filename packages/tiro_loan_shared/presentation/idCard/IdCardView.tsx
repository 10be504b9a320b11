import '../pictures.ts';
import { changeOf, FormElement, FormElementEvent, getFormElementIterator } from 'dynamic_forms';
import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { useMemo, useRef } from 'react';
import { waitAtMost } from 'sarvo_bloc';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { cardAttempts, idCardRepository } from 'tiro_innovatrics/parts';
import type { IdCard } from '../../domain/idCard/IdCard.ts';
import { idCardRules } from '../../domain/idCard/idCardRules.ts';
import { isInVerification } from '../../domain/isInVerification.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { useJourney } from '../JourneyFrame.tsx';
import { PictureSection } from '../PictureSection.tsx';
import { StepSection } from '../StepSection.tsx';
import { useCapturedPart } from '../useCapturedPart.ts';
import { CardSummary, cardRows } from './CardSummary.tsx';
import { cardScreenOf } from './cardScreenOf.ts';

/** In milliseconds. Without an answer by then, pictures that were once accepted are still good. */
const longestCheck = 10_000;

/** The identity card as a part of the application, or among what is still missing before the contract. */
export function IdCardView({ element, dispatch }: ElementProps<IdCard>) {
  const { di, navigator } = useSarvoCore();
  const journey = useJourney();
  const l10n = useL10n(L10nTiroLoanShared);
  const { image, isCompleted, isForSignature } = element;
  /** The pictures that the back-end finds too old. */
  const outdated = useRef<string>(undefined);
  // Each place of an address is an element, too.
  useElementChanges(useMemo(() => [...getFormElementIterator(FormElement, element)], [element]));

  const isOutdated = () => outdated.current !== undefined && outdated.current === image.imageId;
  const reopen = () =>
    dispatch(FormElementEvent.changeValue(changeOf<IdCard, 'isCompleted'>(element, 'isCompleted', false)));
  const open = useCapturedPart({
    element,
    purpose: 'idCard',
    async isExpired(imageId) {
      const found = await idCardRepository(di).getDocValidity(imageId);
      return found.isOk() && found.value.valid === false;
    },
    async onExpired() {
      outdated.current = image.imageId;
      // Who has not got a new one read yet goes on with the attempts of their last visit.
      if (element.isCompleted) await cardAttempts(di).setCountOf(element.flowInstanceId, 0);
      reopen();
    },
    async openCamera(flow, checked) {
      const isLed = flow !== undefined;
      const flags = di.get(IFeatureFlagRepository);
      const { screen, way } = cardScreenOf(element, flags, { isLed, isOutdated: isOutdated() });
      let canBeKept = false;
      const findOutdated = async () => {
        const isTooOld = (await waitAtMost(longestCheck, checked.then(isOutdated))) === true;
        canBeKept = !isTooOld;
        return isTooOld;
      };
      const result = await navigator.pushTyped(screen, {
        arguments: { journey, element, way, flow, isOutdated: findOutdated },
      });
      // That may have been said too late to keep the customer from confirming them.
      if (canBeKept && isOutdated()) reopen();
      // The back-end may give new pictures the id of those that they replace.
      else if (result) outdated.current = undefined;
      return result;
    },
  });
  const section = { element, title: l10n.idCard, onOpen: open };
  const card = idCardRules.read(element);
  if (isInVerification(element)) {
    const taken = isForSignature
      ? l10n.idCardTaken
      : cardRows(card, l10n)
          .map((row) => row.join(': '))
          .join('\n');
    return (
      <PictureSection
        {...section}
        image="assets/svg/id_card.svg"
        imagePackage="tiro_loan_shared"
        description={isCompleted ? taken : l10n.provideIdAndAddresses}
        testID="__idCardAccountVerification__"
      />
    );
  }
  return (
    <StepSection {...section} testID="__idCardAppForm__" editButtonKey="__idCardAppFormEditButton__">
      <CardSummary card={card} />
    </StepSection>
  );
}
