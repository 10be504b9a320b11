import { lazyWidget } from 'sarvo_ui';

/** A map with stores. The map itself loads when it is first shown. */
export const KubGoogleMap = lazyWidget(async () => (await import('./presentation/MapView')).MapView);
