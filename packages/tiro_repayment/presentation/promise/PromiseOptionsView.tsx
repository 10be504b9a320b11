/*
 * Shows how a contract stands, with its due date and total, above the buttons to promise or to
 * repay. It draws only from its props and reports taps through callbacks, so stories can show it
 * without the screen. What the contract does not tell is left blank, and the heading is left out.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import {
  asImage,
  ExtendedInfoListItem,
  ListDivider,
  MainHeading,
  PrimaryButton,
  spacing,
  TertiaryButton,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { RepaymentPtpContract } from '../../domain/promise/PromiseToPay.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { packageName } from '../pictures.ts';

interface PromiseOptionsViewProps {
  readonly contract: RepaymentPtpContract;
  readonly onPromise: () => void;
  readonly onRepay: () => void;
}

export function PromiseOptionsView({ contract, onPromise, onRepay }: PromiseOptionsViewProps) {
  const l10n = useL10n(L10nTiroRepayment);
  // Each of the three may be missing. The test of dpd below is against undefined and not for
  // truth, since 0 is a valid value with a heading of its own.
  const { dpd, dueDate, totalAmount } = contract;
  return (
    <StickyFooterShadow
      content={
        <>
          <View style={styles.image}>
            {asImage('assets/images/postponed.svg', { width: 160, height: 160, imagePackage: packageName })}
          </View>
          {dpd !== undefined && <MainHeading {...headingOf(l10n, dpd)} centerAlign />}
          <ExtendedInfoListItem
            title={l10n.repaymentDueDateNormal}
            value={dueDate ? mediumDate(dueDate) : ''}
          />
          <ListDivider />
          <ExtendedInfoListItem
            title={l10n.repaymentTotalDueAmountNormal}
            value={totalAmount ? CurrencyFormatter.formatCurrency(totalAmount) : ''}
            boldValue
          />
        </>
      }
      footer={
        <VerticalButtonsLayout
          primaryButton={
            <PrimaryButton text={l10n.promiseToPay} onPressed={onPromise} testID="__ptpPromise__" />
          }
          tertiaryButton={
            <TertiaryButton text={l10n.repaymentRepayNow} onPressed={onRepay} testID="__ptpRepayNow__" />
          }
        />
      }
    />
  );
}

/**
 * The sign of dpd picks the message, and the text gets the days without it: 17 gives the late
 * message for 17 days, -1 the early one for 1 day.
 */
function headingOf(l10n: typeof L10nTiroRepayment, dpd: number) {
  const subtitle = l10n.promiseToPayRemindMessage;
  // Zero is taken out first, or it would fall to the late message with 0 days.
  if (dpd === 0) return { title: l10n.promiseToPayOnTimeMessage, subtitle };
  const days = Math.abs(dpd);
  // The early heading comes without the reminder, so MainHeading gets no subtitle there.
  return dpd < 0
    ? { title: l10n.promiseToPayEarlyMessage(days) }
    : { title: l10n.promiseToPayLateMessage(days), subtitle };
}

const styles = StyleSheet.create({ image: { alignItems: 'center', paddingTop: spacing.m } });
