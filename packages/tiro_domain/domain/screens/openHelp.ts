import { type SarvoCore, screenType } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';

const HelpCenterScreen = screenType('TiroContent', 'HelpCenterScreen');
const FaqMenuScreen = screenType('TiroContent', 'FaqMenuScreen');

/** Answers to what customers ask most. */
export function openHelp({ di, navigator }: SarvoCore): void {
  const hasHelpCenter = di.get(IFeatureFlagRepository).isEnabledCached('f_19967_help_center');
  void navigator.pushTyped(hasHelpCenter ? HelpCenterScreen : FaqMenuScreen);
}
