import { type ScreenArguments, screenType } from 'sarvo_core';

interface DocumentArgs {
  readonly title: string;
  /** One for each picture to take. */
  readonly faceNames: readonly string[];
  /** What analytics call the confirmation of each. */
  readonly confirmLabels?: readonly string[];
}

export type CameraPreviewArguments = ScreenArguments & {
  /** The customer judges the pictures later. */
  readonly returnOnCapture?: boolean;
} & (
    | { readonly cameraType: 'document'; readonly documentArgs: DocumentArgs }
    | { readonly cameraType: 'selfie' }
  );

export const CameraScreens = {
  /** Closes with where the pictures lie. From then on they are the caller's, to use and to delete. */
  CameraPreviewScreen: screenType<CameraPreviewArguments, readonly string[]>(
    'SarvoCamera',
    'CameraPreviewScreen',
  ),
};
