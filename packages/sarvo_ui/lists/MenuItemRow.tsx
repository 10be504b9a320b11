import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { withOpacity } from '../themes/colors.ts';
import { spacing } from '../themes/layout.ts';
import { SimpleBadge } from '../widgets/badges/SimpleBadge.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { rowStyles } from './rowStyles.ts';

interface MenuItemRowProps {
  readonly icon?: ReactNode;
  readonly label: string;
  /** Without it the entry is faded. */
  readonly onTap?: (() => void) | undefined;
  /** Stands in for the arrow. */
  readonly trailing?: ReactNode;
  /**
   * An empty string draws no badge.
   */
  readonly badge?: string | undefined;
  readonly testID?: string | undefined;
}

/** One entry of a menu. */
export function MenuItemRow({ icon, label, onTap, trailing, badge, testID }: MenuItemRowProps) {
  // Used for the tint while a finger is down, at 8 percent, so what is behind the row still shows
  // through.
  const { grey1 } = useColorTheme();
  return (
    <Pressable
      role="button"
      disabled={onTap === undefined}
      onPress={onTap}
      testID={testID}
      style={({ pressed }) => [
        styles.row,
        onTap === undefined && styles.faded,
        pressed && { backgroundColor: withOpacity(grey1, 0.08) },
      ]}
    >
      {icon && <View style={styles.icon}>{icon}</View>}
      <View style={rowStyles.texts}>
        <SarvoText.body2>{label}</SarvoText.body2>
      </View>
      {badge ? (
        <View>
          <SimpleBadge text={badge} />
        </View>
      ) : null}
      {trailing ?? <SarvoIcon name="chevron_forward_outline" size={16} />}
    </Pressable>
  );
}

/**
 * `gap` puts space only between parts that are drawn, so an entry without an icon starts at the
 * padding. The fixed icon box keeps labels in line among entries that have icons of different
 * sizes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  faded: { opacity: 0.6 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
