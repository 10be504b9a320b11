export { BankIfscSearchResultScreen } from './BankIfscSearchResultScreen.tsx';
export { FindIfscCodeScreen } from './FindIfscCodeScreen.tsx';
