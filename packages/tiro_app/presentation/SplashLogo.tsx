import { StyleSheet, Text, View } from 'react-native';

/** The app's mark: a red tile with its initial. Drawn without a picture, so that it is there at once. */
export function SplashLogo() {
  return (
    <View style={styles.tile} accessibilityRole="image" accessibilityLabel="Tiro">
      <Text allowFontScaling={false} style={styles.letter}>
        t
      </Text>
      <View style={styles.dot} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 96,
    height: 96,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E11931',
  },
  letter: { color: '#fff', fontSize: 64, lineHeight: 72, fontWeight: '700' },
  dot: {
    position: 'absolute',
    right: 22,
    bottom: 24,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: '#fff',
  },
});
