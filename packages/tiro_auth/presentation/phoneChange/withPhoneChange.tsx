import type { OtpScreenArguments } from 'sarvo_otp';
import { ChangePhoneButton } from './ChangePhoneButton.tsx';

/** Offers a new phone number to those whom the code can't reach. */
export const withPhoneChange = (codeScreen: OtpScreenArguments): OtpScreenArguments => ({
  ...codeScreen,
  customTertiaryButton: <ChangePhoneButton trackingCategory={codeScreen.eventCategory} />,
});
