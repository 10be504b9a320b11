/*
 * Draws the whole repayment form from one state: banner, contract, amount, voucher, method and the
 * bar with the total. It decides nothing about the payment itself; orderOf and afterDiscount work
 * out from the state whether the customer can go on and what a voucher leaves to pay. The sections
 * report through the callbacks, and their effect shows when a new state comes in. The total moves
 * between the footer and the content as the keyboard opens and closes.
 */
import type { Decimal } from 'decimal.js';
import type { ReactNode } from 'react';
import { useL10n } from 'sarvo_l10n';
import { type FocusNode, HeadingButton, SectionDivider, SectionHeading } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { RepaymentContract } from 'tiro_domain';
import { orderOf, type RepaymentMainState } from '../../application/main/RepaymentMainBloc.ts';
import type { RepaymentAmountOptionType } from '../../domain/amounts/amountRules.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { afterDiscount } from '../../domain/vouchers/RepaymentVoucher.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { AmountSection } from './AmountSection.tsx';
import { ContractCard } from './ContractCard.tsx';
import { MethodCard } from './MethodCard.tsx';
import { TotalBar } from './TotalBar.tsx';
import { useIsKeyboardOpen } from './useIsKeyboardOpen.ts';
import { VoucherSection } from './VoucherSection.tsx';

interface RepaymentMainViewProps {
  readonly state: RepaymentMainState;
  /**
   * Passed beside the state, where the selected contract may be missing, so that the sections
   * below need no check for it.
   */
  readonly contract: RepaymentContract;
  readonly banner: ReactNode;
  readonly focusNode: FocusNode;
  /**
   * When false, the voucher section is hidden and a voucher in the state does not lower the total.
   */
  readonly hasVouchers: boolean;
  readonly onChangeContract: () => void;
  /**
   * When undefined, the card gets undefined too and shows no button. That is why the callback is
   * wrapped just if it exists: a bare arrow function would be truthy and bring the button up.
   */
  readonly onPromiseToPay: ((contract: RepaymentContract) => void) | undefined;
  readonly onSelectOption: (option: RepaymentAmountOptionType) => void;
  readonly onTyped: (amount: Decimal | undefined) => void;
  readonly onChangeVoucher: () => void;
  readonly onDeleteVoucher: () => void;
  readonly onChangeMethod: () => void;
  /**
   * Gets the finished order, so the receiver need not put it together from the state again.
   */
  readonly onProceed: (order: PaymentOrder) => void;
}

export function RepaymentMainView(props: RepaymentMainViewProps) {
  const { state, contract, hasVouchers, onPromiseToPay, onProceed } = props;
  const { selectedAmountOption, selectedAmount, selectedVoucher } = state;
  const l10n = useL10n(L10nTiroRepayment);
  const isKeyboardOpen = useIsKeyboardOpen();
  // Without an order the bar gets no callback to proceed. With one, the callback holds the order
  // of this very render, so what is paid matches what is on the screen.
  const order = orderOf(state);
  // Undefined if vouchers are off, none is chosen or afterDiscount gives no amount. The voucher
  // section and the total both go by this one value, so a voucher can't be shown as applied while
  // the total ignores it.
  const discounted =
    hasVouchers && selectedVoucher ? afterDiscount(selectedVoucher, selectedAmount) : undefined;
  // Built once and placed in one of two spots: at the end of the content while the keyboard is
  // open, in the footer otherwise. React mounts it anew when the spot changes, so state kept
  // inside the bar would be lost then.
  const totalBar = (
    <TotalBar amount={selectedAmount} discounted={discounted} onProceed={order && (() => onProceed(order))} />
  );
  return (
    <StickyFooterShadow
      content={
        <>
          {props.banner}
          <SectionHeading
            title={l10n.repaymentMyLoans}
            button={
              state.contracts.length > 1 ? (
                <HeadingButton
                  text={l10n.repaymentChange}
                  onPressed={props.onChangeContract}
                  testID="__repaymentMainContractMain__"
                />
              ) : undefined
            }
          />
          <ContractCard
            contract={contract}
            onPromiseToPay={onPromiseToPay && (() => onPromiseToPay(contract))}
          />
          <SectionDivider />
          <AmountSection
            contract={contract}
            selectedOption={selectedAmountOption}
            amount={selectedAmount}
            focusNode={props.focusNode}
            onSelectOption={props.onSelectOption}
            onTyped={props.onTyped}
          />
          {hasVouchers && (
            <VoucherSection
              voucher={selectedVoucher}
              isApplicable={discounted !== undefined}
              onChange={props.onChangeVoucher}
              onDelete={props.onDeleteVoucher}
            />
          )}
          <SectionDivider />
          <SectionHeading
            title={l10n.repaymentMethod}
            button={
              <HeadingButton
                text={state.selectedPaymentMethod ? l10n.repaymentChange : l10n.repaymentSelect}
                onPressed={props.onChangeMethod}
                testID="__repaymentMainPaymentMethodMain__"
              />
            }
          />
          <MethodCard method={state.selectedPaymentMethod} bank={state.selectedBank} />
          {isKeyboardOpen && totalBar}
        </>
      }
      // Little would be seen between it and the keyboard.
      footer={!isKeyboardOpen && totalBar}
    />
  );
}
