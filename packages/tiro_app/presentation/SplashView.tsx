/*
 * Fills the page with white and centres the logo, while the absolutely placed spinner below it
 * takes no room and so cannot shift it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SplashLogo } from './SplashLogo.tsx';

export function SplashView() {
  return (
    <View style={styles.page}>
      <SplashLogo />
      <ActivityIndicator style={styles.progress} size={24} color="#E11931" accessibilityLabel="Tiro" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  progress: { position: 'absolute', top: '50%', marginTop: 61.5 },
});
