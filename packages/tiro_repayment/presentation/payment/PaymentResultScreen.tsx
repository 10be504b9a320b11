import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ScreenArguments, useBackGuard, useEntry, useSarvoCore } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { tellByScreen, tellEnds } from 'sarvo_shared/once';
import { CustomerRequest } from 'sarvo_shared_core';
import { SarvoProgressIndicator } from 'sarvo_ui';
import { SarvoScaffold } from 'sarvo_ui_components';
import { PaymentSettlementToken } from '../../application/payment/PaymentSettlement.ts';
import { hasGoneOn } from './chooseAgain.ts';
import { showPaymentEnd } from './showPaymentEnd.ts';

/** A provider has sent the customer back by a link: finds out how the payment went, and shows that. */
export function PaymentResultScreen({ map = {} }: ScreenArguments) {
  const core = useSarvoCore();
  const { entry, lease } = useEntry();
  const [request] = useState(() => new CustomerRequest());
  useBackGuard(() => false);
  useEffect(() => {
    const { di, navigator } = core;
    lease(() => request.forget());
    request.start(
      async () => {
        const settled = await di
          .get(PaymentSettlementToken)
          .settleLink(String(map.deeplink ?? ''), (payment) => lease(tellByScreen(core, payment)));
        // Another link may have led away meanwhile.
        void tellEnds(core);
        return settled;
      },
      (settled) => {
        // A link of nobody's leads nowhere.
        const isNews = settled && !(settled.outcome.is === 'failed' && hasGoneOn(navigator, entry));
        if (isNews) return showPaymentEnd(core, { ...settled, entry });
        // They have read at the provider's that it failed.
        if (settled) void di.get(BegunStoreToken).read(settled.payment);
        navigator.stack.pop(entry);
      },
    );
  }, [core, entry, lease, request, map]);
  return (
    <SarvoScaffold
      testID="__paymentResultScreen__"
      body={
        <View style={styles.centred}>
          <SarvoProgressIndicator />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ centred: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
