import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from 'sarvo_ui';

/** White sections with a band between them. One that draws nothing leaves no second band. */
export function Sections({ children }: { readonly children: ReactNode }) {
  const { grey7 } = useColorTheme();
  return <View style={[styles.sections, { backgroundColor: grey7 }]}>{children}</View>;
}

const styles = StyleSheet.create({ sections: { gap: 8 } });
