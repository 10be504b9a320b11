import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { OtpBloc } from '../application/OtpBloc.ts';
import type { OtpScreenArguments } from '../domain/OtpScreenArguments.ts';
import { otpServices } from '../infrastructure/otpServices.ts';
import { OtpScreen } from './OtpScreen.tsx';

export function OwnOtpScreen(screenArguments: OtpScreenArguments) {
  const { di } = useSarvoCore();
  const bloc = useOwnBloc(() => new OtpBloc(otpServices(di)));
  return <OtpScreen bloc={bloc} screenArguments={screenArguments} />;
}
