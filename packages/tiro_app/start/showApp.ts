import 'tiro_datascore/background';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { createRoot } from './Root.tsx';

export function showApp(start: () => Promise<ComponentType>): void {
  registerRootComponent(createRoot(start));
}
