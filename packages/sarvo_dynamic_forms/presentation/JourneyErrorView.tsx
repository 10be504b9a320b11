/*
 * Shows a journey's end as a form element and reports the customer's confirmation back through
 * form events.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useNavigator } from 'sarvo_core';
import type { MainScreenArguments } from 'tiro_domain';
import type { JourneyError } from '../domain/elements/JourneyError.ts';
import { JourneyEndScreen } from './JourneyEndScreen.tsx';
import { journeyEnds } from './journeyEnds.ts';

interface JourneyErrorViewProps extends ElementProps<JourneyError> {
  readonly onConfirmed?: () => void;
}

/** The back-end closes the journey once the customer has read how it ended. */
export function JourneyErrorView({ element, dispatch, onConfirmed }: JourneyErrorViewProps) {
  const navigator = useNavigator();
  // Applies when the back-end names no type: the end is then shown as a rejection.
  const { errorType = 'rejection' } = element;
  const { tab } = journeyEnds[errorType];
  const confirm = () => {
    onConfirmed?.();
    // Has to come before the continue event, which sends changed values only: 'terminate' must
    // already be among them.
    dispatch(FormElementEvent.changeValue(changeOf(element, 'terminate', true)));
    dispatch(FormElementEvent.continue({ onlyChangedValues: true, stayLoaded: false }));
    // Without a tab the customer stays on this page. For 'inactivity' the tab is 'loans', so the
    // main screen opens there at once.
    if (tab === undefined) return;
    const home: MainScreenArguments = { tab };
    void navigator.toMainScreen({ arguments: home });
  };
  return <JourneyEndScreen type={errorType} onPressed={confirm} />;
}
