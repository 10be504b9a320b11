/*
 * Turns identifiers from the back-end into the quick actions that the home screen shows. The table
 * `quickActions` says for each identifier how the action looks, when it may be offered, what it
 * opens and what is tracked. `build` walks the identifiers in the order given, leaves out what
 * can't be offered, and gives the rest an `onTap` that tracks first and then opens either sign-in
 * or the action.
 */
import type { SarvoCore } from 'sarvo_core';
import { type FeatureFlagKey, isGuest } from 'sarvo_shared_core';
import type { SarvoIconName } from 'sarvo_ui';
import { navigateToSignInScreen } from 'tiro_auth';
import { openRepayment, Screens } from 'tiro_domain';
import type { ActionBeltItemsBuilder } from 'tiro_home_core';
import { L10nTiroHome } from 'tiro_home_core/texts';
import { type EventOf, eventTable, trackingOf } from 'tiro_tracking';

interface QuickAction {
  readonly actionId: string;
  readonly label: 'loanPayment' | 'loads' | 'electricityPayment' | 'waterPayment';
  readonly icon: SarvoIconName;
  readonly badge?: 'badgeNew';
  /** Offered only while it is on. */
  readonly featureFlag?: FeatureFlagKey;
  /**
   * Left out where the action is possible everywhere; an action is hidden just when this answers
   * false.
   */
  readonly isPossible?: (core: SarvoCore) => boolean;
  readonly open: (core: SarvoCore) => void;
  /** Told at each tap, a guest's too. */
  readonly track?: (core: SarvoCore) => void;
}

const events = eventTable(
  { home_dashboard: { homeDashboardEloadClick: 'eload', homeDashboardEbillClick: 'ebill' } },
  { tells: ['cd_signon_status'] },
);

/**
 * The event and category are fixed when the table is made, but the tracking service is looked up
 * at the tap, from the core passed in. Without a category no extra property is sent.
 */
const track =
  (event: EventOf<typeof events>, billCategory?: string) =>
  ({ di }: SarvoCore) =>
    trackingOf(di, events, billCategory ? { cd_ebill_category: billCategory } : {}).track(event);

/** Not every build can lead to where bills are paid. */
const hasBills = ({ navigator }: SarvoCore) => navigator.hasScreen(Screens.EloadsTransactionEntrypoint);

/**
 * The two kinds of bill share one screen and differ in the `serviceId` they pass to it.
 */
const openBill =
  (serviceId: string) =>
  ({ navigator }: SarvoCore) =>
    void navigator.pushTyped(Screens.EbillTransactionEntrypoint, { arguments: { serviceId } });

/** By the identifiers that the back-end sends. */
const quickActions: Readonly<Record<string, QuickAction>> = {
  '6e1ad0a7-fe86-467e-a97e-9d8ac41a6e5a': {
    actionId: 'Loan',
    label: 'loanPayment',
    icon: 'cash_outline',
    badge: 'badgeNew',
    open: (core) => void openRepayment(core),
  },
  'd168ff14-d852-4f01-a63e-7713d30ba66f': {
    actionId: 'Loads',
    label: 'loads',
    icon: 'phone_outline',
    featureFlag: 'us_29762_payment_eloads',
    isPossible: hasBills,
    open: ({ navigator }) => void navigator.pushTyped(Screens.EloadsTransactionEntrypoint),
    track: track('homeDashboardEloadClick'),
  },
  'd3bf1433-331d-4db7-a3b4-827c53223dc5': {
    actionId: 'Electricity',
    label: 'electricityPayment',
    icon: 'bolt_outline',
    featureFlag: 'us_54086_payment_ebills_electricity_bill',
    isPossible: hasBills,
    open: openBill('DIEN'),
    track: track('homeDashboardEbillClick', 'electricity'),
  },
  'a0b08a78-5474-46a7-a0c9-2b06f307c67b': {
    actionId: 'Water',
    label: 'waterPayment',
    icon: 'water_outline',
    featureFlag: 'us_54426_payment_ebills_water_bill',
    isPossible: hasBills,
    open: openBill('NUOC'),
    track: track('homeDashboardEbillClick', 'water'),
  },
};

/** Vietnam's quick actions. */
export const buildActionBeltItems: ActionBeltItemsBuilder = {
  featureFlags: Object.values(quickActions).flatMap(({ featureFlag }) => featureFlag ?? []),

  // The default applies where no list is given, and then offers the whole table in its own order.
  // An empty list is taken at its word and gives no actions.
  build({ core, user, isOn }, widgetIds = Object.keys(quickActions)) {
    // Settled once per build and kept by the `onTap` of each item, so the items must be built
    // again when the customer signs in or out.
    const mustSignIn = user === undefined || isGuest(user);
    return widgetIds.flatMap((id) => {
      const action = quickActions[id];
      // An action without a flag, such as the loan, skips the flag check. The empty array vanishes
      // in `flatMap`, so a dropped action leaves no hole.
      if (action === undefined || (action.featureFlag && !isOn(action.featureFlag))) return [];
      if (action.isPossible?.(core) === false) return [];
      const { actionId, label, icon, badge } = action;
      const onTap = () => {
        // Tracked before the guest check, or taps that end at sign-in would not be counted.
        action.track?.(core);
        if (mustSignIn) navigateToSignInScreen(core);
        else action.open(core);
      };
      return [{ actionId, icon, onTap, label: L10nTiroHome[label], badge: badge && L10nTiroHome[badge] }];
    });
  },
};
