import { ChildPackage, lazyScreen, type SarvoRoute, sarvoRoute } from 'sarvo_core';

/** One-time codes, for every journey that has to know who reads a phone number or e-mail address. */
export class SarvoOtp extends ChildPackage {
  readonly name = 'SarvoOtp';

  override get routes(): readonly SarvoRoute[] {
    return [
      sarvoRoute({
        module: 'SarvoOtp',
        type: 'OtpScreen',
        routeName: 'otp',
        bussinesRouteName: 'otp_screen',
        child: lazyScreen(async () => (await import('./presentation/otpRoute.tsx')).otpScreen),
      }),
    ];
  }

  registerDependencies(): void {}
}
