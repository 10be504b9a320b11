/*
 * Shows one part of the application in the summary and opens its screen. The rows come from
 * `step.summary` once the element is completed, and go into a `PictureSection` for a card in
 * verification, otherwise into a `StepSection`. Both sections share `open`, which pushes the
 * screen, waits for its result and draws the part again. A completed element that fails its
 * recheck is set back through `dispatch`, which empties its rows.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { Fragment, useEffect, useEffectEvent, useReducer } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { usePhoneNumber } from 'sarvo_shared_core';
import { ExtendedInfoListItem, ListDivider } from 'sarvo_ui';
import {
  type CompletedElement,
  type DirectFlowData,
  isInVerification,
  PictureSection,
  StepSection,
  sharedLoanEvents,
  useElementErrors,
  useJourney,
} from 'tiro_loan_shared/forms';
import { trackingOf } from 'tiro_tracking';
import { stepScreenType } from '../../domain/stepScreens.ts';
import { isReady } from '../../domain/steps/fieldRules.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import type { LoanStep } from './LoanStep.ts';

interface StepPartProps<E extends CompletedElement, V extends object> extends ElementProps<E> {
  readonly step: LoanStep<E, V>;
}

/** One part of the application in its summary, and the way to its screen. */
export function StepPart<E extends CompletedElement, V extends object>(props: StepPartProps<E, V>) {
  const { step, element, dispatch } = props;
  const { rules, events, card } = step;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const journey = useJourney();
  const tracking = loanTracking(di);
  const errors = useElementErrors(element);
  const ownPhone = usePhoneNumber();
  // The count itself is not read: its change alone makes React render the part again.
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const isCard = card && isInVerification(element);

  // Requires `isCompleted`, so it turns false once `reopen` has taken effect, and the element
  // isn't reopened over and over.
  const isOutdated =
    step.isRechecked &&
    element.isCompleted &&
    !isReady(rules.problemsOf(rules.read(element), element, ownPhone));
  // As an effect event it sees the latest `element` and `dispatch`, without either having to be a
  // dependency that runs the effect again.
  const reopen = useEffectEvent(() =>
    dispatch(
      FormElementEvent.changeValue(changeOf<CompletedElement, 'isCompleted'>(element, 'isCompleted', false)),
    ),
  );
  // Changing the form is a side effect, so it waits until after the render and runs only when
  // `isOutdated` changes.
  useEffect(() => {
    if (isOutdated) reopen();
  }, [isOutdated]);

  // With a `flow` neither event is sent, as the customer didn't pick the part from the summary.
  // Without one, the event of the card goes before that of editing.
  const open = async (flow?: DirectFlowData) => {
    if (!flow && isCard) trackingOf(di, sharedLoanEvents).track(card.event);
    else if (!flow && events.edit) tracking.track('loanOriginationApplicationFormClickEdit', events.edit);
    const result = await navigator.pushTyped(stepScreenType(step.screen), {
      arguments: { journey, element, errors, flow },
    });
    // The element doesn't tell of entries that belong to elements inside, such as the people in a list.
    drawAgain();
    return result;
  };
  const rows = element.isCompleted ? step.summary(element, Boolean(isCard)) : [];
  const section = { element, title: l10n[step.heading ?? step.title], onOpen: open };
  // The card joins its rows to lines: `['A', '1']` and `['B', undefined]` become `A: 1` and `B: `.
  // Without rows the text is empty, and the prompt takes its place.
  if (isCard) {
    const description = rows.map(([label, value = '']) => `${label}: ${value}`).join('\n');
    return (
      <PictureSection
        {...section}
        image={card.image}
        imagePackage="tiro_loan_origination_unified"
        description={description || l10n[card.prompt]}
      />
    );
  }
  // Errors hide the rows of a completed part, except in a step that is rechecked, which goes on
  // showing them.
  return (
    <StepSection {...section} editButtonKey={step.editButtonKey}>
      {(step.isRechecked || Object.keys(errors).length === 0) &&
        rows.map(([label, value = ''], index) => (
          // Two friends have the same label.
          <Fragment key={index}>
            {index > 0 && <ListDivider />}
            <ExtendedInfoListItem title={label} value={value} />
          </Fragment>
        ))}
    </StepSection>
  );
}
