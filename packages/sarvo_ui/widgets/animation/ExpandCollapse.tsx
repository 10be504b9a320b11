/*
 * Shows one part of its content at all times and unrolls a second part below it on request. The
 * flag `isExpanded` drives it all: it opens the `AnimatedClipRect`, sets `aria-expanded` and
 * chooses the label of the link, and a press on the link flips it. The folded part stays mounted
 * while closed, so it keeps its state and its effects run from the start.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { ListDivider } from '../list/ListDivider.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { AnimatedClipRect } from './AnimatedClipRect.tsx';

interface ExpandCollapseProps {
  readonly visible: ReactNode;
  /** Hidden until the customer wants to see more. */
  readonly expandable: ReactNode;
}

export function ExpandCollapse({ visible, expandable }: ExpandCollapseProps) {
  // Has to agree with `AnimatedClipRect`, which starts closed without `initiallyOpen`: starting
  // with true would unroll the part as the page opens.
  const [isExpanded, setIsExpanded] = useState(false);
  const { textInfo } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  return (
    <View style={{ paddingVertical: spacing.m }}>
      {visible}
      <AnimatedClipRect open={isExpanded}>{expandable}</AnimatedClipRect>
      <View style={{ marginTop: spacing.m }}>
        <ListDivider />
      </View>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.link}
      >
        <SarvoText.body2 color={textInfo}>{isExpanded ? l10n.showLess : l10n.showMore}</SarvoText.body2>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center', padding: 12 } });
