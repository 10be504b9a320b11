export { CameraScreens } from './domain/screens.ts';
export { SarvoCamera } from './SarvoCamera.ts';
