// First of all: whatever else is evaluated may call it.
import './phoneEngine.ts';
import 'tiro_datascore/background';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { hearInBackground } from 'sarvo_messaging/background';
import { createRoot } from './Root.tsx';

hearInBackground(async () => (await import('./registerApp.ts')).registerApp());

export function showApp(start: () => Promise<ComponentType>): void {
  registerRootComponent(createRoot(start));
}
