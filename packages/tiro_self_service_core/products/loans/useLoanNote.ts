import { useNavigator } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { showInfoOverlay } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';

/** Whether the lender wants it explained what the amounts of a loan include. */
export const noteFlag = 'us_33583_cel_display_i_note';

/** Explains that, where it is wanted. */
export function useLoanNote(): (() => void) | undefined {
  const navigator = useNavigator();
  const isOn = useFeatureFlag(noteFlag);
  if (!isOn) return undefined;
  const { vasNotIncluded, vasNotIncludedDescription } = L10nTiroSelfService;
  return () => showInfoOverlay(navigator, vasNotIncluded, vasNotIncludedDescription, 'close_info');
}
