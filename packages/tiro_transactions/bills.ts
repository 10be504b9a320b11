export {
  EbillTransactionEntrypoint,
  EloadsTransactionEntrypoint,
} from './presentation/bills/BillEntrypoints.tsx';
export { EbillsWelcomeScreen, EloadWelcomeScreen } from './presentation/bills/BillWelcomeScreens.tsx';
export { EBillsSelectProviderScreen } from './presentation/bills/EBillsSelectProviderScreen.tsx';
