import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { radius, spacing } from '../../themes/layout.ts';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import type { SarvoIconName } from '../icons/SarvoIcons.ts';
import { SarvoProgressIndicator } from '../progress/SarvoProgressIndicator.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import type { ButtonProps } from './PillButton.tsx';

interface TertiaryButtonProps extends ButtonProps {
  readonly icon?: SarvoIconName | undefined;
  readonly iconSize?: number | undefined;
  /** Replaces the padding around icon and label. */
  readonly padding?: Pick<ViewStyle, 'padding' | 'paddingHorizontal' | 'paddingVertical'> | undefined;
  /** Where the label stands when the button is wider. */
  readonly alignment?: 'centerLeft' | 'center' | 'centerRight' | undefined;
  /** Replaces the label's colour. */
  readonly textColor?: Color | undefined;
  /** What a screen reader calls the button, where its text alone is not enough. It begins with that. */
  readonly label?: string | undefined;
}

/** A flat button as wide as its label. */
export function TertiaryButton({
  text,
  onPressed,
  isLoading = false,
  icon,
  iconSize = 16,
  padding,
  alignment = 'center',
  textColor,
  label = text,
  testID,
}: TertiaryButtonProps) {
  const { grey2, primary } = useColorTheme();
  const color = onPressed === undefined ? grey2 : primary;
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isLoading}
      aria-disabled={isLoading || onPressed === undefined}
      disabled={onPressed === undefined && !isLoading}
      onPress={isLoading ? undefined : onPressed}
      testID={testID}
      style={[styles.button, { justifyContent: places[alignment] }, padding]}
    >
      {icon !== undefined && !isLoading && <SarvoIcon name={icon} size={iconSize} color={color} />}
      <View style={styles.label}>
        <SarvoText.button1 color={textColor ?? color} textAlign="center" style={isLoading && styles.hidden}>
          {text}
        </SarvoText.button1>
        {isLoading && (
          <View style={styles.spinner}>
            <SarvoProgressIndicator width={16} height={16} strokeWidth={1} />
          </View>
        )}
      </View>
    </Pressable>
  );
}

const places = { centerLeft: 'flex-start', center: 'center', centerRight: 'flex-end' } as const;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 40,
    maxWidth: '100%',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    borderRadius: radius.m,
  },
  label: { flexShrink: 1 },
  // Still takes its space, so that the button keeps its size.
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
