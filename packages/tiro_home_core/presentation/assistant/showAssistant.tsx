/*
 * Opens the assistant as a bottom sheet and connects its taps to tracking, navigation and the
 * tabs. Each callback follows the same order: report the tap, close the sheet, then go where the
 * tap leads, if anywhere.
 */
import type { EntryHandle, SarvoCore } from 'sarvo_core';
import { showSarvoBottomSheet } from 'sarvo_ui';
import { navigateToSignInScreen } from 'tiro_auth';
import { openRepayment, Screens } from 'tiro_domain';
import { trackingOf } from 'tiro_tracking';
import {
  type AssistantChipItem,
  type AssistantIconItem,
  TiroHomeSettings,
} from '../../domain/TiroHomeSettings.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import type { Tab } from '../main/BottomMenuItems.ts';
import { Assistant } from './Assistant.tsx';

type AssistantItem = AssistantChipItem | AssistantIconItem;

interface AssistantOptions {
  readonly isGuest: boolean;
  readonly selectTab: (tab: Tab) => void;
}

/** Opens the sheet in which the app's persona offers the way to what customers need most. */
export function showAssistant(core: SarvoCore, { isGuest, selectTab }: AssistantOptions): Promise<unknown> {
  const { di, navigator } = core;
  const { assistantIconItems, assistantChipItems, warningZoneBlogCategoryId } = di.get(TiroHomeSettings);
  const { track } = trackingOf(di, dashboardEvents);
  // Without one, the ways to reach the lender stand among the chips.
  const hasChat = navigator.hasScreen(Screens.ChatbotScreen);
  // Shared by `repayment` and `payEmi`, which lead to the same place under different labels.
  const repay = () => void openRepayment(core);
  const actions: Partial<Record<AssistantItem, () => void>> = {
    contact: () => void navigator.pushTyped(Screens.ContactUsScreen),
    warningZone: () =>
      void navigator.pushTyped(Screens.BlogsScreen, {
        arguments: { hideBackButton: false, initialCategoryId: warningZoneBlogCategoryId },
      }),
    repayment: repay,
    payEmi: repay,
    // Loans are a tab of the main screen, so this switches tabs and pushes nothing.
    loanRegistration: () => selectTab('loans'),
    chatbot: () => void navigator.pushTyped(Screens.ChatbotScreen),
  };
  // The sheet is named after the title that `Assistant` shows to the same kind of user.
  const label = isGuest ? L10nTiroHome.tiroMainGuestAssistantTitle : L10nTiroHome.tiroMainAssistantTitle;
  // The chatbot icon has to pass two checks: here the app must have the screen, and in `Assistant`
  // its flag must be on.
  const assistant = (sheet: EntryHandle) => (
    <Assistant
      isGuest={isGuest}
      iconItems={assistantIconItems.filter((item) => item !== 'chatbot' || hasChat)}
      chipItems={assistantChipItems}
      onItem={(item, trackingItem) => {
        track('homeVelmoraAssistantItemClick', { item: trackingItem });
        // Closing comes before the action, so the sheet is not left open when the next screen or
        // tab appears.
        sheet.close();
        actions[item]?.();
      }}
      onSignIn={() => {
        track('homeDashboardLoginRegisterClick');
        sheet.close();
        navigateToSignInScreen(core);
      }}
      onClose={() => {
        // Reached from the round close button only; a tap on an item or on sign-in closes the
        // sheet without this event.
        track('homeVelmoraAssistantExitClick');
        sheet.close();
      }}
    />
  );
  return showSarvoBottomSheet(navigator, assistant, { label });
}
