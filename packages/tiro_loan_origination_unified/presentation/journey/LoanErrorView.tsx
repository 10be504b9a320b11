/*
 * Adds tracking to the shared journey error view: a screen view for a rejection, and a click when
 * an error that counts as a refusal is confirmed.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { useSarvoCore } from 'sarvo_core';
import type { ErrorType, JourneyError } from 'sarvo_dynamic_forms/forms';
import { JourneyErrorView } from 'sarvo_dynamic_forms/rendering';
import { loanTracking } from '../../infrastructure/loanTracking.ts';

/**
 * Used for the click only. An error without a type counts here, though it reports no screen view.
 */
const rejections: readonly (ErrorType | undefined)[] = [
  undefined,
  'rejection',
  'cir17Rejection',
  'vastroBundle',
];

/** Analytics hear of applications that were refused. */
export function LoanErrorView(props: ElementProps<JourneyError>) {
  const tracking = loanTracking(useSarvoCore().di);
  const { errorType } = props.element;
  // As an effect event it isn't a dependency, so the effect reruns only when the error type
  // changes.
  const trackView = useEffectEvent(() => tracking.trackScreen('application_rejected'));
  useEffect(() => {
    if (errorType === 'rejection') trackView();
  }, [errorType]);
  const trackClick = () => {
    if (rejections.includes(errorType)) tracking.track('loanOriginationApplicationRejectedClick');
  };
  return <JourneyErrorView {...props} onConfirmed={trackClick} />;
}
