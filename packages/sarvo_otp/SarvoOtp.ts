import { ChildPackage, screenRoute } from 'sarvo_core';
import { OtpScreenType } from './domain/OtpScreenArguments.ts';

/** One-time codes, for every journey that has to know who reads a phone number or e-mail address. */
export class SarvoOtp extends ChildPackage {
  readonly name = 'SarvoOtp';

  override get routes() {
    return [
      screenRoute(
        OtpScreenType,
        { routeName: 'otp', bussinesRouteName: 'otp_screen' },
        async () => (await import('./presentation/otpRoute.tsx')).OwnOtpScreen,
      ),
    ];
  }

  registerDependencies(): void {}
}
