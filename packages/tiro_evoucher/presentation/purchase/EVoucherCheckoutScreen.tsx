/*
 * Takes the customer from the order to the bought voucher. The payment methods load first, and
 * those that cover the price can be chosen. Paying sends the order through usePurchase, and its
 * end decides the way: a refusal keeps the customer here or closes the screen, while a success
 * leads to the summary with the code. If the voucher can't be found in time, a notice says that
 * the payment succeeded and the list of bought vouchers follows. The button and the way back stay
 * locked until then.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Submission, useBloc, waitAtMost } from 'sarvo_bloc';
import { useBackGuard, useEntry, useNavigator, useOwnBloc, whenOnTop } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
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
import { type EVoucherCheckoutRouteArgs, VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { drawn } from '../pictures.ts';
import { useGiveWay } from '../useGiveWay.ts';
import { useVouchers } from '../useVouchers.ts';
import { OrderDetails } from './OrderDetails.tsx';
import { usePurchase } from './usePurchase.ts';

/** In milliseconds. Then the customer reads that they have paid, without the voucher. */
const patience = 2000;

/** The customer reads what they buy, chooses what to pay with, and pays once. */
export function EVoucherCheckoutScreen({ voucher }: EVoucherCheckoutRouteArgs) {
  const navigator = useNavigator();
  const { entry, close } = useEntry();
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  const giveWay = useGiveWay();
  const { price } = voucher;
  const amount = CurrencyFormatter.formatCurrency(price);

  // Loaded for this screen and loaded again after a refusal, as the amounts available may have
  // changed.
  const methods = useLoaded(() => vouchers.retrievePaymentMethods());
  // A balance equal to the price is enough: 90,000 pays for 90,000, and 89,999 does not. Before
  // the methods are loaded the list is empty.
  const affordable = methods.value?.filter(({ available }) => available.greaterThanOrEqualTo(price)) ?? [];
  const [chosen, setChosen] = useState<string>();
  // The customer's own choice comes first, then the first method that covers the price. If there
  // is neither, this is undefined and the button can't be pressed.
  const accountNumber = chosen ?? affordable[0]?.accountNumber;
  // Only a loaded, empty list counts. Methods that are all too low on money keep the screen open
  // with a warning instead.
  const hasNone = methods.value?.length === 0;
  const sayThatNone = useEffectEvent(() => giveWay(VoucherScreens.EVoucherNoPaymentMenthodScreen));
  useEffect(() => {
    if (hasNone) sayThatNone();
  }, [hasNone]);

  const { submit, isSending } = usePurchase(voucher);
  // Looks the voucher up among the purchases, for at most the time of patience. Being a
  // submission, it has a loading state of its own, which covers the gap after isSending has ended.
  const finding = useOwnBloc(
    () => new Submission(() => waitAtMost(patience, vouchers.findPurchases(voucher.id))),
  );
  // Whoever could tap meanwhile would pay again, not knowing that they have.
  const isPaying = useBloc(finding, ({ isLoading }) => isLoading) || isSending;
  // Going back is refused while a payment or the lookup runs, so the customer doesn't leave
  // without learning the outcome.
  useBackGuard(() => !isPaying);
  // Gets the account as an argument, so the payment uses the one that was chosen at the tap.
  const pay = async (from: string) => {
    const end = await submit(from);
    if (end.is === 'refused') {
      // Another try can't help here, so the screen closes and hands the reason to whoever opened
      // it.
      if (end.failure.case === 'notAvailable') return close('notAvailable');
      // After the other refusals the customer stays and may pay again, with fresh amounts to
      // choose from.
      methods.refresh();
      return showNotice(navigator, {
        title: l10n.tiroEvoucherCheckoutRefusedTitle,
        text: l10n.tiroEvoucherCheckoutRefusedText,
        button: l10n.tiroEvoucherPaymentSummaryDetailsClose,
      });
    }
    // Other ends neither move the customer on nor claim success.
    if (end.is !== 'done') return;
    // Where the reply got lost, the list of purchases has the voucher.
    const purchased = end.reply ?? (await finding.submit())?.[0];
    // The lookup takes time and another screen may lie above by now. On false nothing more is
    // shown, so no navigation happens from a screen that isn't on top.
    if (!(await whenOnTop(navigator, entry))) return;
    // Undefined if the lookup ran out of time, failed or found nothing; then the notice below
    // takes over.
    if (purchased) {
      // Replaces the checkout instead of covering it, so going back from the summary can't reach
      // the pay button.
      return navigator.pushReplacementTyped(VoucherScreens.EVoucherPaymentSummaryScreen, {
        entry,
        arguments: { purchased, isNew: true },
      });
    }
    // Whoever stayed here unknowing would pay again.
    await showNotice(navigator, {
      title: l10n.tiroEvoucherPaymentSummaryDetailsHeaderTitle,
      button: l10n.tiroEvoucherPaymentSummaryDetailsBackToMyVouchersButton,
    });
    // Runs after the notice is closed. No voucher is passed along, because none was found.
    giveWay(VoucherScreens.EVoucherMyVoucherScreen);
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
                        isDisabled={isPaying || !affordable.includes(method)}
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
                  isLoading={isPaying}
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
