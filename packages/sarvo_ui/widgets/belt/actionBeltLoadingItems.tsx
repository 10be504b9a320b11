/*
 * Supplies four placeholders that go through the same layout as four real shortcuts: a row where
 * the page has 320 of room, a scrolling belt elsewhere. The list is built once, on import, but its
 * colours are read when each `child` renders, because a hook works only inside a component.
 */
import { View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoShimmer } from '../progress/SarvoShimmer.tsx';
import type { IActionBeltItem } from './ActionBelt.tsx';

/** Fills a belt while its shortcuts load. */
export const actionBeltLoadingItems: readonly IActionBeltItem[] = ['0', '1', '2', '3'].map((id) => ({
  id,
  child: <ActionBeltLoadingItem />,
  label: '',
  // The type asks for it, but the belt itself calls it only from a menu, which takes two items at
  // the most.
  onPressed: () => {},
}));

/** The shapes of an icon and its caption. */
function ActionBeltLoadingItem() {
  const { white } = useColorTheme();
  const shape = { borderRadius: 15, backgroundColor: white };
  return (
    <SarvoShimmer isLoading>
      <View style={{ alignItems: 'center' }}>
        <View style={[shape, { width: 50, height: 50 }]} />
        <View style={[shape, { width: 70, height: 20, marginVertical: spacing.s }]} />
      </View>
    </SarvoShimmer>
  );
}
