import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { attempt, createRoot } from './Root.tsx';

/** The page shows the splash by itself (`public/index.html`), until React has something better to draw. */
export async function showApp(start: () => Promise<ComponentType>): Promise<void> {
  const starting = attempt(start);
  // Gets ready while the rest is on its way.
  void import('react-dom/client');
  registerRootComponent(createRoot(start, await starting));
}
