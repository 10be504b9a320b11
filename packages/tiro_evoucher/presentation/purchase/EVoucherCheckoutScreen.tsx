import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Submission, useBloc } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { once } from 'sarvo_shared/once';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  Alert,
  FooterButton,
  SectionDivider,
  SectionHeading,
  SingleSelectableContainer,
  showNotice,
  spacing,
} from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';
import type { EVoucherPurchased } from '../../domain/EVoucher.ts';
import { type EVoucherCheckoutRouteArgs, VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { drawn } from '../pictures.ts';
import { useGiveWay } from '../useGiveWay.ts';
import { useVouchers } from '../useVouchers.ts';
import { OrderDetails } from './OrderDetails.tsx';

/** The customer reads what they buy, chooses what to pay with, and pays once. */
export function EVoucherCheckoutScreen({ voucher }: EVoucherCheckoutRouteArgs) {
  const core = useSarvoCore();
  const { navigator } = core;
  const { entry, close } = useEntry();
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  const giveWay = useGiveWay();
  const { price } = voucher;
  const amount = CurrencyFormatter.formatCurrency(price);

  const methods = useLoaded(() => vouchers.retrievePaymentMethods());
  const affordable = methods.value?.filter(({ available }) => available.greaterThanOrEqualTo(price)) ?? [];
  const [chosen, setChosen] = useState<string>();
  const accountNumber = chosen ?? affordable[0]?.accountNumber;
  const hasNone = methods.value?.length === 0;
  const sayThatNone = useEffectEvent(() => giveWay(VoucherScreens.EVoucherNoPaymentMenthodScreen));
  useEffect(() => {
    if (hasNone) sayThatNone();
  }, [hasNone]);

  const purchase = useOwnBloc(() => {
    let latest: EVoucherPurchased | undefined;
    const buy = once(core, `voucher ${voucher.id}`, {
      send: (from: string) => vouchers.purchase(voucher, from),
      async list() {
        const bought = await vouchers.findPurchases(voucher);
        latest = bought?.[0];
        return bought?.map(({ id }) => id);
      },
    });
    return new Submission(async (from: string) => {
      const answer = await buy(from);
      if (!answer?.isErr()) core.di.get(ProductChangesToken).done.next();
      // Where the reply got lost, the list of purchases has the voucher.
      return answer?.map((purchased) => purchased ?? latest);
    });
  });
  const { isLoading } = useBloc(purchase);
  // Whoever left now would not learn what came of it.
  useBackGuard(() => !isLoading);

  const pay = async (from: string) => {
    const answer = await purchase.submit(from);
    if (!answer) return;
    if (answer.isErr()) {
      if (answer.error.case === 'notAvailable') return close('notAvailable');
      methods.refresh();
      return showNotice(navigator, {
        title: l10n.tiroEvoucherCheckoutRefusedTitle,
        text: l10n.tiroEvoucherCheckoutRefusedText,
        button: l10n.tiroEvoucherPaymentSummaryDetailsClose,
      });
    }
    const purchased = answer.value;
    if (purchased) {
      void navigator.pushReplacementTyped(VoucherScreens.EVoucherPaymentSummaryScreen, {
        entry,
        arguments: { purchased, isNew: true },
      });
    }
  };
  return (
    <SarvoScaffold
      testID="__evoucherCheckout__"
      appBar={<SarvoAppBar title={l10n.tiroEvoucherIntroReviewOrderAndPay} />}
      body={
        <LoadedView content={methods} screenName="evoucher_checkout">
          {(shown) => (
            <StickyFooterShadow
              content={
                <>
                  <OrderDetails product={voucher} />
                  <SectionDivider />
                  <SectionHeading title={l10n.tiroEvoucherCheckoutPayWith} />
                  {affordable.length === 0 && (
                    <Alert
                      type="warning"
                      text={l10n.tiroEvoucherCheckoutTooLittle}
                      hasPadding
                      allCornersRounded
                    />
                  )}
                  <View
                    role="radiogroup"
                    aria-label={l10n.tiroEvoucherCheckoutPayWith}
                    style={styles.methods}
                  >
                    {shown.map((method) => (
                      <SingleSelectableContainer
                        key={method.accountNumber}
                        title={method.name}
                        subtitle={l10n.tiroEvoucherCheckoutAvailable(
                          CurrencyFormatter.formatCurrency(method.available),
                        )}
                        leading={drawn('card', 32)}
                        value={method.accountNumber}
                        groupValue={accountNumber}
                        onChanged={setChosen}
                        isDisabled={isLoading || !affordable.includes(method)}
                        showRadio
                        testID={`__payWith_${method.accountNumber}__`}
                      />
                    ))}
                  </View>
                </>
              }
              footer={
                <FooterButton
                  text={l10n.tiroEvoucherCheckoutPay(amount)}
                  isLoading={isLoading}
                  onPressed={accountNumber === undefined ? undefined : () => void pay(accountNumber)}
                  testID="__payButton__"
                />
              }
            />
          )}
        </LoadedView>
      }
    />
  );
}

const styles = StyleSheet.create({
  methods: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
