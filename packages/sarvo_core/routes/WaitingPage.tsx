import { useContext } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { pageWords } from '../errors/PageFailure.tsx';
import { EntryContext } from '../navigator/useEntry.ts';

/** A page whose code is on its way, and the way back from it. Its title comes with the code. */
export function WaitingPage() {
  const place = useContext(EntryContext);
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <View style={styles.page}>
      {place?.navigator.canPop() && (
        <View style={[styles.bar, { top: insets?.top ?? 0 }]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={pageWords().back}
            onPress={() => place.entry.mayLeave() && place.navigator.stack.pop(place.entry)}
            style={styles.back}
          >
            <View style={styles.shaft} />
            <View style={styles.tip} />
          </Pressable>
        </View>
      )}
      <ActivityIndicator color={red} accessibilityLabel="…" />
    </View>
  );
}

const red = '#E11931';
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  // As wide as the kit's pages, or the arrow would move once the screen is there.
  bar: { position: 'absolute', width: '100%', maxWidth: 640 },
  // Drawn as the kit's arrow, which may be on its way itself.
  back: { width: 56, height: 56 },
  shaft: { position: 'absolute', left: 21, top: 27.25, width: 15, height: 1.5, backgroundColor: red },
  tip: {
    position: 'absolute',
    left: 22.5,
    top: 23.5,
    width: 9,
    height: 9,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    borderColor: red,
    transform: [{ rotate: '45deg' }],
  },
});
