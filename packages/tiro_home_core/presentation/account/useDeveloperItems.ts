/*
 * Builds the menu rows for viewing and sending logs and for the demo screen, each behind a feature
 * flag. Hidden rows are dropped by `menuItems`, so the result is empty when no condition holds,
 * and the account menu then leaves out the whole group.
 */
import { useDependency, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SharedScreens } from 'sarvo_shared';
import { showSarvoToast } from 'sarvo_ui';
import type { ListMenuItem } from 'sarvo_ui_components';
import { L10nTiroPersonal } from 'tiro_personal_core/texts';
import { IDiagnosticsRepository, TiroTrackingServiceToken } from 'tiro_tracking';
import { DemoScreenType } from '../../domain/screens.ts';
import { useFlags } from '../useFlags.ts';
import { menuItems } from './menuItems.tsx';

const logsFlag = 'us_10402_insider_logs';
const demoFlag = 'f_811_profile_development_menu_demo';
const flags = [logsFlag, demoFlag] as const;

/** What the lender's own staff finds at the end of the account menu. */
export function useDeveloperItems(isInsider: boolean): readonly ListMenuItem[] {
  const { navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroPersonal);
  const diagnostics = useDependency(IDiagnosticsRepository);
  const tracking = useDependency(TiroTrackingServiceToken);
  const isOn = useFlags(flags);
  // The log rows need both the insider and the flag. The demo row doesn't look at `isInsider`; it
  // asks for its own flag and for a registered screen.
  const hasLogs = isInsider && isOn(logsFlag);
  const track = (label: string) => tracking.trackClickEvent({ category: 'user_action_details', label });
  return menuItems([
    {
      testID: '__viewLogsRow__',
      title: l10n.tiroPersonalViewLogs,
      icon: 'coins_outline',
      isShown: hasLogs,
      onTap: () => {
        track('viewLogs');
        void navigator.pushTyped(SharedScreens.LogConsoleScreen);
      },
    },
    {
      testID: '__collectLogsRow__',
      title: l10n.tiroPersonalSendLogs,
      icon: 'swap_vertical_outline',
      isShown: hasLogs,
      onTap: () => {
        track('collectLogs');
        // The toast waits for the outcome of sending, and its colour and text both follow from
        // `isOk()`. The tap has been tracked by then, whether or not the logs get through.
        void diagnostics.sendLogs().then((sent) =>
          showSarvoToast({
            isSuccess: sent.isOk(),
            message: sent.isOk() ? l10n.tiroPersonalSuccess : l10n.tiroPersonalErrorUnexpected,
          }),
        );
      },
    },
    {
      title: 'Demo',
      icon: 'other_services_outline',
      isShown: isOn(demoFlag) && navigator.hasScreen(DemoScreenType),
      onTap: () => void navigator.pushTyped(DemoScreenType),
    },
  ]);
}
