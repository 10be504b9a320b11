import { FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { WaitingForm } from '../../domain/elements/WaitingForm.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { useHasPassed } from './useHasPassed.ts';
import { useWaiting } from './useWaiting.ts';

const later = { message: 'loadingMessage', button: 'loadingButtonText' } as const;

const texts = {
  basic: { title: 'loadingTitle', ...later },
  manualDeduplication: { title: 'manualDeduplication', ...later },
  posSelection: { title: 'comeToStore', message: 'salesAgentConfirmAppointment', button: 'goToHome' },
} as const;

/** The lender has something to do. Whoever does not want to wait that long can come back. */
export function WaitingFormView({ element, dispatch }: ElementProps<WaitingForm>) {
  const l10n = useL10n(L10nTiroLoanShared);
  const { navigator } = useSarvoCore();
  const tracking = useTracking(sharedLoanEvents);
  const { news } = useWaiting(element, () =>
    dispatch(FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: true })),
  );
  const { title, message, button } = texts[news.waitingType ?? element.waitingType ?? 'basic'];
  const usualSeconds = element.waitingType === 'posSelection' ? 0 : 15;
  const expectedSeconds = element.expectedWaitingTimeSeconds ?? usualSeconds;
  const isLongerThanExpected = useHasPassed(expectedSeconds, element.id ?? '');
  useOnOpened(() => {
    tracking.trackScreen('loan_origination_loading_screen');
    tracking.track('loanOriginationLoadingScreenView');
  });
  const leave = () => {
    tracking.track('loanOriginationLoadingScreenGoToHomepageClick');
    void navigator.toMainScreen();
  };
  return (
    <SarvoScaffold
      body={
        <WaitingScreen
          title={l10n[title]}
          {...(isLongerThanExpected && {
            message: l10n[message],
            buttonText: l10n[button],
            onButtonPressed: leave,
          })}
        />
      }
    />
  );
}
