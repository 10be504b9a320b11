import { registerRootComponent } from 'expo';
import { createRoot } from './start/Root.tsx';

// Loaded on its own, so that the splash is on screen before the rest of the app is here.
registerRootComponent(createRoot(async () => (await import('./start/startApp.ts')).startApp()));
