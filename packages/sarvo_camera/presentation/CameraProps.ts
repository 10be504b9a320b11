import type { Ref } from 'react';
import type { CameraFailure, CameraType } from '../domain/CameraType.ts';

export interface CameraHandle {
  /** Gives where the picture lies. Whoever asked for it deletes it. */
  takePicture(): Promise<string>;
}

export interface CameraProps {
  readonly ref: Ref<CameraHandle>;
  readonly type: CameraType;
  readonly onReady: () => void;
  readonly onFailed: (failure: CameraFailure) => void;
}
