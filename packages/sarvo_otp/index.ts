export { IOtpExternalPkgNavigator } from './domain/IOtpExternalPkgNavigator.ts';
export type { IOtpTokenHandler, OtpScreenContext } from './domain/IOtpTokenHandler.ts';
export { OtpFailure } from './domain/OtpFailure.ts';
export type { OtpRequestType } from './domain/OtpRequestType.ts';
export { OtpResponse } from './domain/OtpResponse.ts';
export { OtpScreenArguments, OtpScreenType } from './domain/OtpScreenArguments.ts';
export { askForCode, type CodeProof } from './presentation/askForCode.ts';
export { SarvoOtp } from './SarvoOtp.ts';
