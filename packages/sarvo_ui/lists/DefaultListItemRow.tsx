/*
 * Lays out a row that can be tapped: a picture, a title with an optional subtitle below it, and an
 * arrow. It keeps no state and hands taps and the test id on to `TapRow`. The places of picture,
 * texts and arrow come from the shared `rowStyles`, so a change there moves other rows too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { rowStyles } from './rowStyles.ts';
import { TapRow } from './TapRow.tsx';

interface DefaultListItemRowProps {
  readonly title: string;
  /**
   * An empty string counts as none and leaves no blank line below the title.
   */
  readonly subtitle?: string | undefined;
  /** Drawn 32 by 32. */
  readonly icon: ReactNode;
  /**
   * Required, since the arrow is drawn in every case.
   */
  readonly onTap: () => void;
  readonly testID?: string | undefined;
}

/** A way to another screen: an icon, what is there, and an arrow. */
export function DefaultListItemRow({ title, subtitle, icon, onTap, testID }: DefaultListItemRowProps) {
  const { textSecondary } = useColorTheme();
  return (
    <TapRow onTap={onTap} testID={testID} style={styles.row}>
      <View style={rowStyles.picture}>{icon}</View>
      <View style={rowStyles.texts}>
        <SarvoText.body1>{title}</SarvoText.body1>
        {subtitle ? (
          <SarvoText.caption2 color={textSecondary} style={rowStyles.below}>
            {subtitle}
          </SarvoText.caption2>
        ) : null}
      </View>
      <View style={rowStyles.arrow}>
        <SarvoIcon name="chevron_forward_outline" size={16} />
      </View>
    </TapRow>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', padding: spacing.m } });
