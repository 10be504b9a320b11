import { useMemo } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useBloc } from 'sarvo_bloc';
import { NavigatorView, useDependency, useNavigator } from 'sarvo_core';
import { LocalizationBlocToken } from 'sarvo_localizations';
import { IAppLock } from 'sarvo_shared';
import { getDefaultTextStyleThemeData, MessageLayer, TextStyleTheme } from 'sarvo_ui';

/** What stands around all screens. */
export function AppWidget() {
  const navigator = useNavigator();
  const { Frame } = useDependency(IAppLock);
  const { selectedLocale } = useBloc(useDependency(LocalizationBlocToken));
  const language = selectedLocale?.languageCode ?? undefined;
  const textStyles = useMemo(() => getDefaultTextStyleThemeData(language), [language]);
  return (
    <SafeAreaProvider>
      <StatusBar barStyle="dark-content" />
      <TextStyleTheme data={textStyles}>
        <Frame>
          <NavigatorView navigator={navigator} />
        </Frame>
        <MessageLayer />
      </TextStyleTheme>
    </SafeAreaProvider>
  );
}
