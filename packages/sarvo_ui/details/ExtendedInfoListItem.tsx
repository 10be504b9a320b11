/*
 * Shows a title and a value in one row, followed by an optional button and an optional information
 * icon. The icon appears only with both info texts, and pressing it opens them in a bottom sheet
 * through the navigator. The two callbacks frame that sheet: one runs before it is shown, the
 * other after the awaited call has finished.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { showSarvoBottomSheet } from '../sheets/showSarvoBottomSheet.tsx';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { useControlNames } from '../utils/useControlNames.ts';
import { SectionHeading } from '../widgets/headings/SectionHeading.tsx';
import { TappableIcon } from '../widgets/icons/TappableIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface ExtendedInfoListItemProps {
  readonly title: string;
  /** A text, or what stands in one. */
  readonly value: ReactNode;
  /** With `infoText`, what an icon at the end explains. */
  readonly infoTitle?: string | undefined;
  readonly infoText?: string | undefined;
  /** A `SarvoIconButton` after the value. */
  readonly iconButton?: ReactElement | undefined;
  readonly boldValue?: boolean;
  readonly boldTitle?: boolean;
  readonly onInfoOpened?: (() => void) | undefined;
  readonly onInfoClosed?: (() => void) | undefined;
  readonly testID?: string | undefined;
}

export function ExtendedInfoListItem({
  title,
  value,
  infoTitle,
  infoText,
  iconButton,
  boldValue = false,
  boldTitle = false,
  onInfoOpened,
  onInfoClosed,
  testID,
}: ExtendedInfoListItemProps) {
  const { white, primary, textSecondary } = useColorTheme();
  const navigator = useNavigator();
  const names = useControlNames();
  // Capitalised, because JSX takes lower-case names for built-in elements.
  const Title = boldTitle ? SarvoText.subtitle1 : SarvoText.body2;
  const Value = boldValue ? SarvoText.subtitle1 : SarvoText.body2;
  // An empty string counts as missing here. The same flag also narrows the value, to leave room
  // for the icon.
  const hasInfo = Boolean(infoTitle && infoText);
  // The order matters to callers: `onInfoClosed` waits for the sheet's promise, and would not run
  // if that were rejected.
  const explain = async () => {
    onInfoOpened?.();
    await showSarvoBottomSheet(navigator, () => <Explanation title={infoTitle} text={infoText} />);
    onInfoClosed?.();
  };
  return (
    <View style={[styles.row, { backgroundColor: white }]} testID={testID}>
      <Title color={textSecondary} style={styles.title}>
        {title}
      </Title>
      <Value textAlign="right" style={[styles.value, (iconButton || hasInfo) && styles.besideButton]}>
        {value}
      </Value>
      {iconButton && <View style={styles.end}>{iconButton}</View>}
      {hasInfo ? (
        <View style={styles.end}>
          <TappableIcon
            name="information_circle_outline"
            color={primary}
            label={`${title}: ${names.information}`}
            onPress={explain}
          />
        </View>
      ) : null}
    </View>
  );
}

interface ExplanationProps {
  readonly title: string | undefined;
  readonly text: string | undefined;
}

/**
 * TypeScript can't tell from `hasInfo` that the texts are set, so both arrive as possibly
 * undefined. The default only serves that type, as the icon that opens the sheet needs both.
 */
function Explanation({ title = '', text }: ExplanationProps) {
  const { textSecondary } = useColorTheme();
  return (
    <>
      <SectionHeading title={title} />
      <SarvoText.body2 color={textSecondary} style={styles.explanation}>
        {text}
      </SarvoText.body2>
    </>
  );
}

/**
 * In 400 inside the padding, the title starts from 160 and the value may take up to 300, or 220
 * beside a button, where the later `maxWidth` wins. If they don't fit together, the value gives
 * way first, with a shrink factor ten times the title's.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: spacing.m },
  // A short value leaves the rest to the title. A whole address breaks before it takes the title's room.
  title: { flexGrow: 1, flexShrink: 1, flexBasis: '40%' },
  value: { flexShrink: 10, maxWidth: '75%', marginLeft: spacing.m },
  // Or an address would push the button out of narrow windows.
  besideButton: { maxWidth: '55%' },
  end: { marginLeft: spacing.s },
  explanation: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
