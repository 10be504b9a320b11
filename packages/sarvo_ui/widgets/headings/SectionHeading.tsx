/*
 * Draws a section's title with an optional subtitle, avatar, and either a button or a chip.
 * `SectionHeading` keeps the outer box and swaps its content for a shimmer while loading.
 * `Content` prepares the title, the subtitle and the trailing element first, then places them in
 * one of two layouts.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoShimmer } from '../progress/SarvoShimmer.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { HeadingTitle } from './HeadingTitle.ts';
import { ShimmerTypography } from './ShimmerTypography.tsx';

interface SectionHeadingProps {
  readonly title: string;
  readonly subtitle?: string | undefined;
  /** Whether a chip stands beside the title, or beside title and subtitle together. */
  readonly direction?: 'vertical' | 'horizontal';
  /** A `SimpleChip`. A heading with a button shows none. */
  readonly chip?: ReactElement | undefined;
  /** A `HeadingButton`. */
  readonly button?: ReactElement | undefined;
  readonly avatar?: ReactNode;
  readonly isLoading?: boolean;
  readonly testID?: string;
}

/** Heads a section of a screen. */
export function SectionHeading({ isLoading = false, testID, ...content }: SectionHeadingProps) {
  return (
    <View style={styles.heading} testID={testID}>
      {isLoading ? <Placeholder /> : <Content {...content} />}
    </View>
  );
}

function Content({
  title,
  subtitle,
  direction = 'vertical',
  chip,
  button,
  avatar,
}: Omit<SectionHeadingProps, 'isLoading' | 'testID'>) {
  const { textSecondary } = useColorTheme();
  const isBesideBoth = chip !== undefined && button === undefined && direction === 'horizontal';
  // A button wins over a chip. It is wrapped in `HeadingTitle` so that it can read which heading
  // it belongs to.
  const trailing = button ? (
    <HeadingTitle value={title}>{button}</HeadingTitle>
  ) : (
    chip && <View style={styles.chip}>{chip}</View>
  );
  // With a button the title fills the row and pushes the button to the far edge. Otherwise it only
  // shrinks when needed, so a chip follows right after the words.
  const titleText = (
    <SarvoText.subtitle1 role="heading" aria-level={2} style={button ? styles.wide : styles.narrow}>
      {title}
    </SarvoText.subtitle1>
  );
  // An empty subtitle counts as none.
  const subtitleText = subtitle ? (
    <SarvoText.body2
      color={textSecondary}
      style={[styles.subtitle, avatar !== undefined && styles.besideAvatar]}
      testID="__sectionHeadingTextContent__"
    >
      {subtitle}
    </SarvoText.body2>
  ) : null;

  if (isBesideBoth) {
    return (
      <View style={styles.row}>
        <View style={styles.narrow}>
          {titleText}
          {subtitleText}
        </View>
        {trailing}
      </View>
    );
  }
  // The subtitle stands below the row, across the full width, so it needs a left margin to line up
  // with a title that has an avatar before it.
  return (
    <>
      <View style={[styles.row, avatar !== undefined && subtitle ? styles.top : null]}>
        {avatar !== undefined && <View style={styles.avatar}>{avatar}</View>}
        {titleText}
        {trailing}
      </View>
      {subtitleText}
    </>
  );
}

/**
 * Each number is what a line lacks of the page's width: at 360 they ask for 340, 260, 340 and 300,
 * capped at the width of the parent.
 */
function Placeholder() {
  return (
    <SarvoShimmer isLoading>
      {[20, 100, 20, 60].map((margin, index) => (
        <ShimmerTypography key={String(index)} size="unknown" margin={margin} />
      ))}
    </SarvoShimmer>
  );
}

/**
 * Sizes the avatar's box and also the subtitle's indent, which must change together.
 */
const avatarSize = 32;

const styles = StyleSheet.create({
  heading: { alignSelf: 'stretch', padding: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center' },
  top: { alignItems: 'flex-start' },
  avatar: { width: avatarSize, height: avatarSize, marginRight: spacing.s },
  wide: { flex: 1, marginRight: spacing.s },
  narrow: { flexShrink: 1 },
  chip: { marginHorizontal: spacing.s },
  subtitle: { marginTop: spacing.xs },
  besideAvatar: { marginLeft: avatarSize + spacing.s },
});
