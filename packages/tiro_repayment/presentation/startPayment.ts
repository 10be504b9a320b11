/*
 * Opens the payment screen that fits the chosen method, with the order as its arguments.
 */
import type { SarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { PaymentOrder } from '../domain/PaymentOrder.ts';
import { RepaymentScreens } from '../domain/screens.ts';

/** Both journeys end here: what the customer has decided is handed to the payment itself. */
export async function startPayment({ di, navigator }: SarvoCore, order: PaymentOrder): Promise<void> {
  await navigator.pushTyped(paymentScreen(di.get(IFeatureFlagRepository), order), { arguments: order });
}

/**
 * Other methods go to the summary without a look at the flag. For 'bankTransferQr' the cached flag
 * chooses between the screen with the code and the plain transfer, so no request delays the
 * navigation.
 */
function paymentScreen(flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>, { method }: PaymentOrder) {
  if (method !== 'bankTransferQr') return RepaymentScreens.RepaymentPaymentSummaryScreen;
  return flags.isEnabledCached('us_59342_repayment_bank_transfer_qr_code')
    ? RepaymentScreens.RepaymentBankTransferQrScreen
    : RepaymentScreens.RepaymentBankTransferScreen;
}
