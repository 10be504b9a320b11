/*
 * Shows the feedback survey one second after it is wanted, if its feature flag is on and the
 * screen is still on top.
 */
import { useEffect } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { IAppFeedback } from 'tiro_domain';

const journeyId = 'ca41af3f-5504-497a-ab1a-2c6b2bc7f1fd';

/** Asks what the customer thinks of paying, once they have seen how it went. */
export function useSurvey(isWanted: boolean): void {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  useEffect(() => {
    const isOn = di.get(IFeatureFlagRepository).isEnabledCached('us_82698_satisfaction_feedback_repayment');
    if (!isWanted || !isOn) return;
    // The delay is dropped when the screen goes or isWanted changes. The top is compared when the
    // time is up, since another screen may have opened meanwhile.
    const timer = setTimeout(() => {
      if (navigator.stack.top === entry) di.getIfRegistered(IAppFeedback)?.showFeedback(journeyId);
    }, 1000);
    return () => clearTimeout(timer);
  }, [di, navigator, entry, isWanted]);
}
