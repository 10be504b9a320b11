import { useNavigator } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { showInfoOverlay } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';

/** Explains what the amounts of a loan include, where the lender wants that explained. */
export function useLoanNote(): (() => void) | undefined {
  const navigator = useNavigator();
  const isOn = useFeatureFlag('us_33583_cel_display_i_note');
  if (!isOn) return undefined;
  const { vasNotIncluded, vasNotIncludedDescription } = L10nTiroSelfService;
  return () => showInfoOverlay(navigator, vasNotIncluded, vasNotIncludedDescription, 'close_info');
}
