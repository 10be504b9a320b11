import { screenType } from 'sarvo_core';

const screen = <R = void>(name: string) => screenType<undefined, R>('TiroInnovatrics', name);

export const InnovatricsScreens = {
  SelfieInstructionVn: screen<boolean>('SelfieInstructionVn'),
  /** Closes with where the picture lies, or with nothing. */
  FaceCaptureScreen: screen<string>('FaceCaptureScreen'),
  InnovatricsDemoScreenVn: screen('InnovatricsDemoScreenVn'),
};
