export {
  EbillTransactionEntrypoint,
  EloadsTransactionEntrypoint,
} from './BillEntrypoints.tsx';
export { EbillsWelcomeScreen, EloadWelcomeScreen } from './BillWelcomeScreens.tsx';
export { EBillsSelectProviderScreen } from './EBillsSelectProviderScreen.tsx';
