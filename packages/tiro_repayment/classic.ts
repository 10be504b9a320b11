// The classic journey, one choice a screen.
export { RepaymentSelectAmountScreen } from './presentation/classic/amount/RepaymentSelectAmountScreen.tsx';
export { RepaymentContractListScreen } from './presentation/classic/contracts/RepaymentContractListScreen.tsx';
export { RepaymentMethodSelectionScreen } from './presentation/classic/methods/RepaymentMethodSelectionScreen.tsx';
export { RepaymentOnlinePaymentScreen } from './presentation/classic/online/RepaymentOnlinePaymentScreen.tsx';
