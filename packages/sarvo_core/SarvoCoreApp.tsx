import { type ComponentType, createContext, useContext, useEffect, useState } from 'react';
import { SarvoCoreInitializationService } from './initialisation/SarvoCoreInitializationService.ts';
import type { ServiceLocator, Token } from './locator/ServiceLocator.ts';
import type { SarvoNavigator } from './navigator/SarvoNavigator.ts';
import type { AppModule } from './packages/MainPackage.ts';
import { SarvoCore } from './SarvoCore.ts';

export const CoreContext = createContext<SarvoCore | null>(null);

/**
 * Lets every package register, and gives the app that is drawn with what they gave.
 * It runs outside the component tree, which React may build more than once.
 */
export function createSarvoCoreApp(locator: ServiceLocator, module: AppModule): ComponentType {
  const core = SarvoCore.newInstance(locator, new SarvoCoreInitializationService(locator).initialize(module));
  const App = module.bootstrap;
  let hasWindow = false;
  return function SarvoCoreApp() {
    useEffect(() => {
      // Timers wait until the window is in front: before that, the phone doesn't say what it was opened by.
      if (hasWindow) setTimeout(() => core.windowOpenedAnew.next());
      hasWindow = true;
    }, []);
    return (
      <CoreContext.Provider value={core}>
        <App />
      </CoreContext.Provider>
    );
  };
}

/** For component tests and the widget gallery: a tree with the given dependencies and screens. */
export const CoreProvider = CoreContext.Provider;

export function useSarvoCore(): SarvoCore {
  const core = useContext(CoreContext);
  if (core === null) throw new Error('There is no SarvoCoreApp above this component');
  return core;
}

export function useNavigator(): SarvoNavigator {
  return useSarvoCore().navigator;
}

/** A registered dependency. Factories build one for the life of the component. */
export function useDependency<T>(key: Token<T>, instanceName?: string): T {
  const { di } = useSarvoCore();
  const [dependency] = useState(() => di.get(key, instanceName));
  return dependency;
}
