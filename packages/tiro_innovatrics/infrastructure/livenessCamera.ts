/*
 * Chooses the camera for liveness checks at run time, by whether the native module is registered.
 * Both kinds meet ILivenessCamera, so callers need not know which they got.
 */
import { NativeModules } from 'react-native';
import { FaceDetector, faceFinder } from 'sarvo_camera/parts';
import type { SarvoCore } from 'sarvo_core';
import { ILocalizationRepository } from 'sarvo_localizations';
import { Logger } from 'sarvo_shared_core';
import type { ILivenessCamera } from '../domain/ILivenessCamera.ts';
import { OwnCamera } from './OwnCamera.ts';
import { VendorCamera, type VendorPlugin } from './VendorCamera.ts';

/** The vendor's, where the build has it. */
export function livenessCamera({ di, navigator }: SarvoCore): ILivenessCamera {
  const plugin: VendorPlugin | undefined = NativeModules.flutter_innovatrics;
  if (plugin) return new VendorCamera(plugin, di.get(ILocalizationRepository));
  // Reached only without the plugin, so a face detector is never built beside the vendor's camera.
  return new OwnCamera(navigator, new FaceDetector(faceFinder, di.get(Logger)));
}
