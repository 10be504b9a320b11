export type CameraType = 'document' | 'selfie';

/** Why the camera shows nothing. */
export type CameraFailure = 'cameraNotFound' | 'permissionNotGranted' | 'unexpected';
