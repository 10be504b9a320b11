/*
 * Finds faces with ML Kit on the phone and gives them in the form that faceProblemOf judges, next
 * to the picture's own size.
 */
import { Image, NativeModules } from 'react-native';
import type { IFaceFinder } from '../domain/FaceDetector.ts';

export const faceFinder: IFaceFinder = {
  async prepare() {
    if (!NativeModules.FaceDetection) throw new Error('This build has no face detection');
  },
  async find(picture) {
    const { default: FaceDetection } = await import('@react-native-ml-kit/face-detection');
    const [size, found] = await Promise.all([
      Image.getSize(picture),
      FaceDetection.detect(picture, { performanceMode: 'accurate', landmarkMode: 'all', minFaceSize: 0.5 }),
    ]);
    // ML Kit gives a corner and a size, the domain wants edges: left 100 with width 200 becomes
    // right 300.
    const faces = found.map(({ frame: { left, top, width, height }, landmarks }) => ({
      left,
      top,
      right: left + width,
      bottom: top + height,
      hasNose: landmarks?.noseBase !== undefined,
    }));
    return { ...size, faces };
  },
};
