import { ChildPackage, type SarvoRoute, screenRoute } from 'sarvo_core';
import { CameraScreens } from './domain/screens.ts';

/** The app's own camera, and what it sees. */
export class SarvoCamera extends ChildPackage {
  readonly name = 'SarvoCamera';

  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        CameraScreens.CameraPreviewScreen,
        { routeName: 'camera_preview_screen' },
        async () => (await import('./presentation/CameraPreviewScreen.tsx')).CameraPreviewScreen,
      ),
    ];
  }

  registerDependencies(): void {}
}
