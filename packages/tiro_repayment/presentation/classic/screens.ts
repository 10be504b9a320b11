// The classic journey, one choice a screen.
export { RepaymentSelectAmountScreen } from './amount/RepaymentSelectAmountScreen.tsx';
export { RepaymentContractListScreen } from './contracts/RepaymentContractListScreen.tsx';
export { RepaymentMethodSelectionScreen } from './methods/RepaymentMethodSelectionScreen.tsx';
export { RepaymentOnlinePaymentScreen } from './online/RepaymentOnlinePaymentScreen.tsx';
