import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { develop } from '../infrastructure/develop.ts';
import type { CameraProps } from './CameraProps.ts';

/** Enough for a face, and soon sent. Apple's phones know only some sizes, Android's look for a near one. */
const selfieSize = Platform.OS === 'ios' ? '1280x720' : '1280x960';

/** What the camera sees. It must have been allowed. */
export function Camera({ ref, type, onReady, onFailed }: CameraProps) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(
    ref,
    () => ({
      async takePicture() {
        const photo = await camera.current?.takePictureAsync({
          shutterSound: type === 'document',
          // Android's phones try a smaller picture where a whole one is too large for their memory.
          maxDownsampling: 4,
        });
        if (photo === undefined) throw new Error('The camera is closed');
        return develop(photo, type);
      },
    }),
    [type],
  );
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={type === 'selfie' ? 'front' : 'back'}
      animateShutter={type === 'document'}
      pictureSize={type === 'selfie' ? selfieSize : undefined}
      // Apple's phones keep the app upright, and would turn a card on its side that was taken with the phone held across.
      responsiveOrientationWhenOrientationLocked={type === 'document'}
      onCameraReady={onReady}
      onMountError={({ message }) =>
        onFailed(message.includes('permission') ? 'permissionNotGranted' : 'unexpected')
      }
    />
  );
}
