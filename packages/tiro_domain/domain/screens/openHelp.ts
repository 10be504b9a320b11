import { type SarvoCore, screenType } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';

/** Where the two generations of help begin. Whoever wants to go there calls `openHelp`. */
export const HelpEntries = {
  HelpCenterScreen: screenType('TiroContent', 'HelpCenterScreen'),
  FaqMenuScreen: screenType('TiroContent', 'FaqMenuScreen'),
} as const;

/** Answers to what customers ask most. */
export function openHelp({ di, navigator }: SarvoCore): void {
  const hasHelpCenter = di.get(IFeatureFlagRepository).isEnabledCached('f_19967_help_center');
  void navigator.pushTyped(hasHelpCenter ? HelpEntries.HelpCenterScreen : HelpEntries.FaqMenuScreen);
}
