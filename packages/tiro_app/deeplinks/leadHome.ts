import type { SarvoCore } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import { type MainScreenArguments, Screens } from 'tiro_domain';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { goHome } from '../shell/goHome.ts';

/** Whoever is in the middle of an application or a signature decides first whether to leave it. */
export async function leadHome(
  { navigator }: SarvoCore,
  screenArguments?: MainScreenArguments,
): Promise<void> {
  const isBusy = navigator.isOpen(Screens.GetLoanWizard) || navigator.isOpen(Screens.LoanSignatureScreen);
  const { leaveJourneyTitle: title, leaveJourneyText: text, stay: button, leave: otherButton } = L10nTiroApp;
  if (isBusy && (await showQuestion(navigator, { title, text, button, otherButton })) !== false) return;
  goHome(navigator, screenArguments);
}
