/*
 * Draws a menu page whose one row, making a payment, opens the payment screen through the
 * navigator. Texts, icon colour and navigator come from hooks, and the rows are built anew on each
 * drawing.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoIcon, useColorTheme } from 'sarvo_ui';
import { MenuListView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

/** What the customer can do without the lender's staff. */
export function SelfServiceMenuScreen() {
  const { selfService, makeAPayment } = useL10n(L10nTiroSelfService);
  const { primary } = useColorTheme();
  const navigator = useNavigator();
  const items = [
    {
      title: makeAPayment,
      icon: <SarvoIcon name="cash_outline" color={primary} />,
      // void drops what the push returns, so the row doesn't wait for the payment screen.
      onTap: () => void navigator.pushTyped(Screens.MakeAPaymentScreen),
      testID: '__selfcare_makeapayment__',
    },
  ];
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={selfService} />}
      body={<MenuListView items={items} scrollable />}
    />
  );
}
