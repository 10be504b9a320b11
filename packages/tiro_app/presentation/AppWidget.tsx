import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { NavigatorView, useNavigator } from 'sarvo_core';

export function AppWidget() {
  const navigator = useNavigator();
  useState(() => navigator.start('/'));
  return (
    <SafeAreaProvider>
      <NavigatorView navigator={navigator} />
    </SafeAreaProvider>
  );
}
