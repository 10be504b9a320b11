import { reloadAppAsync } from 'expo';
import type { ComponentType } from 'react';
import { SarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { installFonts } from '../fonts/installFonts';
import { likelyScreens } from '../presentation/redirects.ts';
import { startShell } from '../shell/startShell.ts';
import { openFirstScreen } from './openFirstScreen.ts';
import { registerApp } from './registerApp.ts';
// The kit's widgets are evaluated when they are first drawn: too late to fetch their texts.
import 'sarvo_ui/texts';
import 'sarvo_ui_components/texts';

let hasStarted = false;

/** Lets the packages register, and leads the customer to the first screen. */
export async function startApp(): Promise<ComponentType> {
  if (hasStarted) return startAnew();
  fetchKit();
  installFonts();
  const App = await registerApp();
  hasStarted = true;
  const core = SarvoCore.I;
  // The network goes first, and all else happens meanwhile.
  const newFlags = core.di.get(IFeatureFlagRepository).fetchFeatureFlags();
  const isPrepared = core.navigator.prepare(...(await likelyScreens(core)));
  startShell(core);
  // The splash is on screen already, and React draws the first screen at once.
  await Promise.all([openFirstScreen(core, newFlags), isPrepared]);
  return App;
}

/** Half an app is running, and holds the stores. */
function startAnew(): Promise<never> {
  void reloadAppAsync();
  return new Promise(() => {});
}

/** What every screen is drawn with, and what tells that there will be none, load while the services start. */
function fetchKit(): void {
  for (const part of [import('sarvo_ui_components'), import('../presentation/showStartProblem.tsx')]) {
    part.catch(() => {}); // Whoever needs it tries again.
  }
}
