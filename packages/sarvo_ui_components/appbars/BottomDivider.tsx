import { View } from 'react-native';
import { type Color, useColorTheme } from 'sarvo_ui';

/** The line that ends an app bar. */
export function BottomDivider({ color }: { readonly color?: Color | undefined }) {
  const { grey7 } = useColorTheme();
  return <View style={{ height: 1, backgroundColor: color ?? grey7 }} />;
}
