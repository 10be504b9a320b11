/*
 * Draws the three dots of an app bar and, when they are tapped, opens the given items as a menu in
 * a bottom sheet.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import {
  type Color,
  SarvoIconButton,
  showSarvoBottomSheet,
  spacing,
  useColorTheme,
  useControlNames,
} from 'sarvo_ui';
import { type ListMenuItem, MenuListView } from '../menu/MenuListView.tsx';

interface MoreActionsProps {
  readonly items: readonly ListMenuItem[];
  readonly backgroundColor: Color | undefined;
}

/** A button that opens a menu in a sheet. */
export function MoreActions({ items, backgroundColor }: MoreActionsProps) {
  const { white, grey1, primary } = useColorTheme();
  const names = useControlNames();
  const navigator = useNavigator();
  // No background counts as white, so the dots are `primary` on both and `grey1` on other colours.
  const isWhite = backgroundColor === undefined || backgroundColor === white;
  // The navigator comes from a hook, which cannot be called in here, so it is fetched while
  // drawing. The sheet bears the same name as the button.
  const open = () =>
    showSarvoBottomSheet(navigator, () => <MenuListView items={items} scrollable={false} />, {
      label: names.more,
    });
  return (
    <View style={styles.more}>
      <SarvoIconButton
        icon="ellipsis_horizontal_solid"
        color={isWhite ? primary : grey1}
        label={names.more}
        onPressed={open}
        testID="__SarvoAppBarMoreActionsButton__"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  more: { minWidth: 48, alignItems: 'center', marginRight: spacing.xs },
});
