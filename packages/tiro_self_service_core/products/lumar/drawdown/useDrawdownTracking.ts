import { useSarvoCore } from 'sarvo_core';
import { type FixedDocumentType, Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';

const category = 'user_action_lumarloan_drawdown';

/** What all screens of a drawdown tell analytics, and the texts that they lead to. */
export function useDrawdownTracking() {
  const { di, navigator } = useSarvoCore();
  const tracking = di.get(TiroTrackingServiceToken);
  const click = (label: string) => tracking.trackClickEvent({ category, label });
  const read = (type: FixedDocumentType) =>
    void navigator.pushTyped(Screens.FixedDocumentScreen, { arguments: { type, showCloseButton: false } });
  const readDisclaimer = () => read('rbiDisclaimer');
  return {
    click,
    view: (label: string, shown = category) => tracking.trackViewEvent({ category: shown, label }),
    readDisclaimer,
    /** The same, once the customer is about to confirm. */
    openDisclaimer: () => {
      click('rbi_disclaimer');
      readDisclaimer();
    },
    openTerms: () => read('termsAndContionsWithdrawal'),
  };
}
