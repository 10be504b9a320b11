import { View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';

/** The thick band between the sections of a screen. */
export function SectionDivider() {
  const { grey7 } = useColorTheme();
  return <View style={{ height: 8, backgroundColor: grey7 }} />;
}
