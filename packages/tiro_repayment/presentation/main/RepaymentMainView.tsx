import type { Decimal } from 'decimal.js';
import { useL10n } from 'sarvo_l10n';
import {
  type FocusNode,
  SarvoPadding,
  SarvoText,
  SectionDivider,
  SectionHeading,
  spacing,
  TertiaryButton,
} from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { RepaymentContract } from 'tiro_domain';
import { orderOf, type RepaymentMainState } from '../../application/main/RepaymentMainBloc.ts';
import type { RepaymentAmountOptionType } from '../../domain/main/amountRules.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { afterDiscount } from '../../domain/vouchers/RepaymentVoucher.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { RepaymentBanner } from '../widgets/RepaymentBanner.tsx';
import { AmountSection } from './AmountSection.tsx';
import { ContractCard } from './ContractCard.tsx';
import { MethodCard } from './MethodCard.tsx';
import { TotalBar } from './TotalBar.tsx';
import { useIsKeyboardOpen } from './useIsKeyboardOpen.ts';
import { VoucherCard } from './VoucherCard.tsx';

interface RepaymentMainViewProps {
  readonly state: RepaymentMainState;
  readonly focusNode: FocusNode;
  readonly hasVouchers: boolean;
  readonly onChangeContract: () => void;
  readonly onPromiseToPay: (contract: RepaymentContract) => void;
  readonly onSelectOption: (option: RepaymentAmountOptionType) => void;
  readonly onTyped: (amount: Decimal | undefined) => void;
  readonly onChangeVoucher: () => void;
  readonly onDeleteVoucher: () => void;
  readonly onChangeMethod: () => void;
  readonly onProceed: (order: PaymentOrder) => void;
}

export function RepaymentMainView(props: RepaymentMainViewProps) {
  const { state, hasVouchers, onProceed } = props;
  const { selectedContract, selectedAmountOption, selectedAmount, selectedVoucher } = state;
  const l10n = useL10n(L10nTiroRepayment);
  const isKeyboardOpen = useIsKeyboardOpen();
  if (!selectedContract) return null;

  const order = orderOf(state);
  const discounted =
    hasVouchers && selectedVoucher ? afterDiscount(selectedVoucher, selectedAmount) : undefined;
  const totalBar = (
    <TotalBar amount={selectedAmount} discounted={discounted} onProceed={order && (() => onProceed(order))} />
  );
  return (
    <StickyFooterShadow
      content={
        <>
          <RepaymentBanner />
          <SectionHeading
            title={l10n.repaymentMyLoans}
            button={
              state.contracts.length > 1 ? (
                <TertiaryButton
                  text={l10n.repaymentChange}
                  onPressed={props.onChangeContract}
                  testID="__repaymentMainContractMain__"
                />
              ) : undefined
            }
          />
          <ContractCard
            contract={selectedContract}
            onPromiseToPay={() => props.onPromiseToPay(selectedContract)}
          />
          <SectionDivider />
          <AmountSection
            contract={selectedContract}
            selectedOption={selectedAmountOption}
            amount={selectedAmount}
            focusNode={props.focusNode}
            onSelectOption={props.onSelectOption}
            onTyped={props.onTyped}
          />
          {hasVouchers && <VoucherSection {...props} isApplicable={discounted !== undefined} />}
          <SectionDivider />
          <SectionHeading
            title={l10n.repaymentMethod}
            button={
              <TertiaryButton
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

function VoucherSection(props: RepaymentMainViewProps & { readonly isApplicable: boolean }) {
  const { selectedVoucher } = props.state;
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <>
      <SectionDivider />
      <SectionHeading
        title={l10n.promotion}
        button={
          <TertiaryButton
            text={selectedVoucher ? l10n.repaymentChange : l10n.repaymentSelect}
            onPressed={props.onChangeVoucher}
            testID="__directDiscountActionButton__"
          />
        }
        testID="__directDiscountSection__"
      />
      {selectedVoucher ? (
        <VoucherCard
          voucher={selectedVoucher}
          isApplicable={props.isApplicable}
          onDelete={props.onDeleteVoucher}
        />
      ) : (
        <SarvoPadding value={spacing.m} left right bottom>
          <SarvoText.body2 testID="__voucherEmpty__">{l10n.selectVoucherToGetDiscount}</SarvoText.body2>
        </SarvoPadding>
      )}
    </>
  );
}
