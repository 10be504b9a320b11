/*
 * Draws the root of the app: window measures, text styles and theme on the outside, the navigator
 * with its screens inside the frame of the app lock. `MessageLayer` stands beside that frame and
 * not in it, so the lock's cover does not hold messages back; `isLockedOut` does.
 */
import { useMemo } from 'react';
import { StatusBar, useColorScheme } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { useBloc, useLatest } from 'sarvo_bloc';
import { NavigatorView, useDependency, useNavigator } from 'sarvo_core';
import { LocalizationBlocToken } from 'sarvo_localizations';
import { DevToolsDetector, IAppLock, ThemeModeCubitToken } from 'sarvo_shared';
import { getDefaultTextStyleThemeData, MessageLayer, PlatformTheme, TextStyleTheme } from 'sarvo_ui/frame';
import { AuthScreens } from 'tiro_auth';
import { SplashLogo } from './SplashLogo.tsx';

/** What stands around all screens. */
export function AppWidget() {
  const navigator = useNavigator();
  const { Frame } = useDependency(IAppLock);
  // A message would tell others what the customer does, and could be answered by them.
  const isLockedOut = useLatest(navigator.stack.changes, () => {
    // Without a page on the stack this is `undefined`, which equals neither screen, so messages
    // are not held back then.
    const type = navigator.stack.page?.content.routeArguments?.route.type;
    return type === AuthScreens.LockScreen.screen || type === AuthScreens.LogoutScreen.screen;
  });
  const { selectedLocale } = useBloc(useDependency(LocalizationBlocToken));
  const language = selectedLocale?.languageCode ?? undefined;
  // Keeps the same object until the language changes, so that other renders do not pass a new
  // theme down the tree.
  const textStyles = useMemo(() => getDefaultTextStyleThemeData(language), [language]);
  const mode = useBloc(useDependency(ThemeModeCubitToken));
  // Asked in every render, as hooks must be, though it counts only while the mode is 'system'. In
  // any other mode only 'dark' gives the dark theme, whatever the device says.
  const isSystemDark = useColorScheme() === 'dark';
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? unknownWindow}>
      <StatusBar barStyle="dark-content" />
      <TextStyleTheme data={textStyles}>
        <PlatformTheme isDark={mode === 'system' ? isSystemDark : mode === 'dark'}>
          <DevToolsDetector>
            <Frame cover={<SplashLogo />}>
              <NavigatorView navigator={navigator} />
            </Frame>
          </DevToolsDetector>
          <MessageLayer isWaiting={isLockedOut} />
        </PlatformTheme>
      </TextStyleTheme>
    </SafeAreaProvider>
  );
}

/** Browsers tell only once something is drawn. */
const unknownWindow = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
