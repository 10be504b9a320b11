/*
 * Chooses the camera that takes a selfie. The manual way wins even where the vendor's plugin is
 * present. Otherwise the vendor's camera is used, and the app's own one steps in where the plugin
 * is missing.
 */
import { IImageProcessor } from 'kub_platform';
import { NativeModules } from 'react-native';
import { FaceDetector, faceFinder } from 'sarvo_camera/parts';
import type { SarvoCore } from 'sarvo_core';
import { ILocalizationRepository } from 'sarvo_localizations';
import { Logger } from 'sarvo_shared_core';
import type { InnovatricsSelfieArguments } from 'tiro_domain';
import type { ILivenessCamera } from '../../domain/selfie/ILivenessCamera.ts';
import { ManualCamera } from './ManualCamera.ts';
import { OwnCamera } from './OwnCamera.ts';
import { VendorCamera, type VendorPlugin } from './VendorCamera.ts';

/** Not every build has it. */
export function vendorCamera({ di }: SarvoCore): VendorCamera | undefined {
  // The native module is undefined in a build without it, and that undefined is passed on as the
  // answer.
  const plugin: VendorPlugin | undefined = NativeModules.flutter_innovatrics;
  return plugin && new VendorCamera(plugin, di.get(ILocalizationRepository));
}

/** The vendor's, where the build has it and the customer is not to press the shutter. */
export function livenessCamera(core: SarvoCore, { way }: InnovatricsSelfieArguments): ILivenessCamera {
  const { di, navigator } = core;
  if (way === 'manual') return new ManualCamera(navigator, di.get(IImageProcessor));
  // Of the three cameras only the vendor's gives scores, so this choice also decides whether the
  // selfie brings real ones.
  return vendorCamera(core) ?? new OwnCamera(navigator, new FaceDetector(faceFinder, di.get(Logger)));
}
