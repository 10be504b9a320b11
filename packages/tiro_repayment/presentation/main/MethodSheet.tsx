/*
 * Offers the ways to pay, grouped under headings, and closes with the one chosen. Most methods
 * close the sheet at once. Mobile banking first opens the screen of banks on top and closes the
 * sheet when a bank comes back, so a result with that method carries its bank. The offered methods
 * are decided by the caller; here they are just grouped and sorted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import type { RepaymentBank } from '../../domain/methods/RepaymentBank.ts';
import {
  methodRecord,
  type RepaymentPaymentCategory,
  type RepaymentPaymentMethod,
  toMethodText,
} from '../../domain/methods/RepaymentPaymentMethod.ts';
import { RepaymentScreens } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { PaymentMethodItem } from '../widgets/PaymentMethodItem.tsx';

/** What the sheet closes with. */
export interface ChosenMethod {
  readonly method: RepaymentPaymentMethod;
  /**
   * Set for mobileBanking alone; the other methods close without it.
   */
  readonly bank?: RepaymentBank | undefined;
}

interface MethodSheetProps extends Partial<ChosenMethod> {
  readonly offered: readonly RepaymentPaymentMethod[];
}

/**
 * The order here is the order on the sheet. A method whose category is not listed would not be
 * drawn, even if it is offered. The literal types kept by "as const" let each header serve as a
 * key of the texts.
 */
const groups = [
  ['bankTransfer', 'repaymentBankTransferHeader'],
  ['ewallet', 'repaymentMethodSelectionEwalletTitle'],
  ['atm', 'repaymentAtmCardHeader'],
  ['onlineBanking', 'repaymentInternetBanking'],
] as const satisfies readonly (readonly [RepaymentPaymentCategory, string])[];

/**
 * The Record type demands an event for each method, so a new method does not compile until it has
 * one here.
 */
const events = {
  onepay: 'repaymentOwnMainClickPaymentMethodOnePay',
  momo: 'repaymentOwnMainClickPaymentMethodMomo',
  vnpay: 'repaymentOwnMainClickPaymentMethodVnPay',
  shopee: 'repaymentOwnMainClickPaymentMethodShopeePay',
  zalo: 'repaymentOwnMainClickPaymentMethodZaloPay',
  grabmoca: 'repaymentOwnMainClickPaymentMethodGrabMoca',
  viettel: 'repaymentOwnMainClickPaymentMethodViettelMoney',
  bankTransferQr: 'repaymentOwnMainClickPaymentMethodBankTransferVirtualAccount',
  mobileBanking: 'repaymentOwnMainClickPaymentMethodBankTransferMobileBanking',
} as const satisfies Record<RepaymentPaymentMethod, string>;

export function MethodSheet({ offered, method, bank }: MethodSheetProps) {
  const navigator = useNavigator();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroRepayment);
  const { textSecondary } = useColorTheme();
  const { track } = useTracking(repaymentEvents);
  // Starts from the method chosen earlier and from then on belongs to the sheet: a later change of
  // the prop does not move the mark.
  const [selected, setSelected] = useState(method);

  const choose = async (chosen: RepaymentPaymentMethod) => {
    // Marks the tapped method before anything is awaited, so the mark is already right while the
    // screen of banks lies on top.
    setSelected(chosen);
    track(events[chosen]);
    if (chosen !== 'mobileBanking') {
      close({ method: chosen } satisfies ChosenMethod);
      return;
    }
    // The bank chosen earlier goes along so that its tile can be marked there.
    const chosenBank = await navigator.pushTyped(RepaymentScreens.RepaymentBankingAppScreen, {
      arguments: { selectedBank: bank },
    });
    // Whoever leaves the screen of banks without choosing comes back to the open sheet. Mobile
    // banking is then marked, but nothing has been handed to the caller yet.
    if (chosenBank) close({ method: chosen, bank: chosenBank } satisfies ChosenMethod);
  };
  return (
    <View style={styles.sheet} testID="__paymentMethodPopup__">
      {groups.map(([category, header]) => {
        const methods = methodsOf(category, offered);
        // The comparison gives false for an empty group, which React skips. A bare length would
        // give 0, which React would try to draw as text.
        return (
          methods.length > 0 && (
            <View key={category} style={styles.group}>
              <SarvoText.subtitle2
                role="heading"
                aria-level={2}
                color={textSecondary}
                testID={`__paymentMethodPopupHeader-RepaymentPaymentCategory.${category}__`}
              >
                {l10n[header]}
              </SarvoText.subtitle2>
              {methods.map((each) => (
                <PaymentMethodItem
                  key={each}
                  method={each}
                  isSelected={each === selected}
                  onTap={() => void choose(each)}
                  testID={`__paymentMethodItem-${toMethodText(each)}__`}
                />
              ))}
            </View>
          )
        );
      })}
    </View>
  );
}

/**
 * Sorts by popupOrder, lowest first, whatever order the methods were offered in. toSorted returns
 * a new array and leaves its input as it was.
 */
const methodsOf = (category: RepaymentPaymentCategory, offered: readonly RepaymentPaymentMethod[]) =>
  offered
    .filter((method) => methodRecord(method).category === category)
    .toSorted((one, other) => methodRecord(one).popupOrder - methodRecord(other).popupOrder);

const styles = StyleSheet.create({
  sheet: { gap: spacing.l, padding: spacing.m },
  group: { gap: spacing.s },
});
