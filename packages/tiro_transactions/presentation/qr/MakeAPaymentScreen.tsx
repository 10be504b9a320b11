/*
 * Shows a menu with one entry, paying by QR code. A tap is tracked and then opens the QR entry
 * point, which decides whether the introduction or the scanner follows.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoIcon } from 'sarvo_ui';
import { MenuListView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { transactionsEvents } from '../../infrastructure/transactionsEvents.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';

/** What can be paid from the account menu. */
export function MakeAPaymentScreen() {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroTransactions);
  const { track } = useTracking(transactionsEvents);
  // Pushes rather than replaces, so this menu stays beneath and is there again when the QR screens
  // close. Nothing here depends on the result, so it isn't awaited.
  const payByQr = () => {
    track('accountTransactionDashboardQrPaymentClick');
    void core.navigator.pushTyped(Screens.QrTransactionEntrypoint);
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.makeAPayment} />}
      body={
        <MenuListView
          scrollable
          items={[
            {
              title: l10n.QR,
              icon: <SarvoIcon name="qr_code_outline" />,
              onTap: payByQr,
              testID: '__makePayment_QR__',
            },
          ]}
        />
      }
    />
  );
}
