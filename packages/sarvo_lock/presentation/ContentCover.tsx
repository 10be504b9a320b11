import { Fragment, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useColorTheme } from 'sarvo_ui/frame';

// Dialogs are windows of their own on iOS, and what they say is covered too.
const Window = Platform.OS === 'ios' ? FullWindowOverlay : Fragment;

/** Stands before everything while the app is not in front, where others might see its preview. */
export function ContentCover({ children }: { readonly children: ReactNode }) {
  const { white } = useColorTheme();
  return (
    <Window>
      <View testID="__contentCover__" style={[styles.cover, { backgroundColor: white }]}>
        {children}
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
});
