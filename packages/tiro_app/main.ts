import { showApp } from './start/showApp';

// Loaded on its own, so that the splash is on screen before the rest of the app is here.
showApp(async () => (await import('./start/startApp.ts')).startApp());
