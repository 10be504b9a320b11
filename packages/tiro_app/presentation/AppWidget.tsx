import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { NavigatorView, useDependency, useNavigator } from 'sarvo_core';
import { LocaleInfo, LocalizationBlocToken, LocalizationEvent } from 'sarvo_localizations';
import { vietnam } from 'tiro_config';

const supportedLocales = vietnam.supportedLocales.map((name) => {
  const [language = '', country] = name.split('_');
  return new LocaleInfo(language, country);
});

export function AppWidget() {
  const navigator = useNavigator();
  const localization = useDependency(LocalizationBlocToken);
  useState(() => navigator.start('/'));
  useEffect(
    () => localization.add(LocalizationEvent.initLocale(supportedLocales, 'tiro', [])),
    [localization],
  );
  return (
    <SafeAreaProvider>
      <NavigatorView navigator={navigator} />
    </SafeAreaProvider>
  );
}
