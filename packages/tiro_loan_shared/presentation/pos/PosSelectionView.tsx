/*
 * Connects the shop selection to the form of an application. It turns the form element into
 * arguments for `PosSelectionScreen` and, once a visit has been made, writes shop, shop details
 * and time back into the element and leaves the step. The screen doesn't hand over the visit: its
 * `onPosSelected` is the function from `useMadeVisit`, which looks the visit up under the
 * application code. The same hook may go on without a tap, when the step comes to the front and a
 * finished visit is waiting.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { type DateTime, epochMilliseconds, now } from 'sarvo_shared_core';
import { useTracking } from 'tiro_tracking';
import type { PosSelection } from '../../domain/elements/PosSelection.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { documentTexts } from '../additionalDocuments/documentTexts.ts';
import { leaveStep } from '../leaveStep.ts';
import { PosSelectionScreen } from './PosSelectionScreen.tsx';
import { useMadeVisit } from './useMadeVisit.ts';

/**
 * An end date at epoch 0 counts as not given. The last day is then 14 days from now for an
 * existing user and 7 for a new one; any other date is used as it is.
 */
const lastDay = ({ endBookingDate, isExistingUser }: PosSelection): DateTime =>
  epochMilliseconds(endBookingDate) === 0 ? now().add({ days: isExistingUser ? 14 : 7 }) : endBookingDate;

/** The application goes on once the customer has chosen a shop. */
export function PosSelectionView(props: ElementProps<PosSelection>) {
  const { element, dispatch } = props;
  const { applicationCode, processType, isExistingUser, isUnifiedText } = element;
  const l10n = useL10n(L10nTiroLoanShared);
  const tracking = useTracking(sharedLoanEvents);
  useOnOpened(() => tracking.trackScreen('loan_origination_pos_selection'));
  // Documents without a type add nothing to the list, since `flatMap` drops the empty array.
  const documents = element.documents.flatMap(({ additionalDocumentType: type }) =>
    type ? l10n[documentTexts[type].shortTitle] : [],
  );
  const endBookingDate = lastDay(element);
  // A visit without a time gets the last booking day, so `selectedTime` is always filled. The
  // three values go out in one event, before the step is left, so the form doesn't leave with half
  // of them.
  const goOn = useMadeVisit(element, ({ shopCode, shopInfo, dateTime = endBookingDate }) => {
    tracking.track('loanOriginationPosSelectionClick');
    dispatch(
      FormElementEvent.changeMultipleValues([
        changeOf(element, 'selectedPos', shopCode),
        changeOf(element, 'selectedPosInfo', shopInfo),
        changeOf(element, 'selectedTime', dateTime),
      ]),
    );
    leaveStep(props);
  });
  return (
    <PosSelectionScreen
      {...{ applicationCode, processType, isExistingUser, isUnifiedText, documents }}
      endBookingDate={endBookingDate}
      appointmentType="basic"
      onPosSelected={goOn}
      onGoBack={() => leaveStep(props, true)}
    />
  );
}
