import { ChildPackage, SarvoCore, type ServiceLocator, screenRoute } from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';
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

  registerDependencies(locator: ServiceLocator): void {
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Show AppSignature',
        onTap: async () => {
          const { showAppSignature } = await import('./presentation/showAppSignature.ts');
          await showAppSignature(SarvoCore.I.navigator);
        },
      },
    ]);
  }
}
