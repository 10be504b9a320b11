/*
 * Reads the camera permission, requests it while that can still help, and reduces the outcome to
 * one of three answers.
 */
import { type IPermissionsService, KubPlatform } from 'kub_platform';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { CameraAccess } from '../../application/selfie/SelfieCubit.ts';

/** Asks for the camera, and once more. */
export async function allowCamera(
  permissions: Pick<IPermissionsService, 'getStatus' | 'request'>,
  flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>,
): Promise<CameraAccess> {
  let status = await permissions.getStatus('camera');
  // A grant or a permanent refusal ends the loop early, or skips it altogether.
  for (let times = 0; times < 2 && status !== 'granted' && status !== 'permanentlyDenied'; times++)
    status = await permissions.request('camera');
  if (status === 'granted') return 'granted';
  const isExplained = flags.isEnabledCached(
    KubPlatform.os === 'android'
      ? 'us_75356_camera_access_denied_android'
      : 'us_75356_camera_access_denied_ios',
  );
  // With the platform's flag off, even a permanent refusal comes back as 'refused'.
  return status === 'permanentlyDenied' && isExplained ? 'refusedForGood' : 'refused';
}
