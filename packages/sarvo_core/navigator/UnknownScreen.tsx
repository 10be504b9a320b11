/*
 * Shows a plain page with the name that was asked for, the words "not found" and a button that
 * closes it. `unknownScreen` only makes the element, so it can be called outside React's
 * rendering; `useEntry` runs once the element is rendered, and throws if no `EntryContext`
 * provider stands above it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useEntry } from './useEntry.ts';

/** Stands in for a screen that no package has. */
function UnknownScreen({ name }: { readonly name: string }) {
  // The button closes this very page by its entry, even if another stands above it.
  const entry = useEntry();
  return (
    <View style={styles.page}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={() => entry.close()}
        style={styles.close}
      >
        <Text allowFontScaling={false} style={styles.cross}>
          ×
        </Text>
      </Pressable>
      <View style={styles.body}>
        <Text allowFontScaling={false} style={styles.message}>
          <Text allowFontScaling={false} style={styles.name}>
            {name}
          </Text>{' '}
          not found
        </Text>
        <Text allowFontScaling={false} style={styles.note}>
          Unknown route
        </Text>
      </View>
    </View>
  );
}

export const unknownScreen = (name: string): ReactNode => <UnknownScreen name={name} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  cross: { fontSize: 28 },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 8 },
  message: { fontSize: 14, textAlign: 'center' },
  name: { fontSize: 22 },
  note: { fontSize: 12 },
});
