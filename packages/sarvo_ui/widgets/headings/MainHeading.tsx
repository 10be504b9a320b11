/*
 * Lays out a screen's title and subtitle, with either an image at their right or, when centred, an
 * icon above them. The title's heading level comes from the `TitleLevel` context, so the page
 * around it decides the rank.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { usePageWidth } from '../../utils/usePageWidth.ts';
import { SarvoText } from '../text/SarvoText.tsx';
import { TitleLevel } from './TitleLevel.ts';

interface MainHeadingProps {
  readonly title: string;
  readonly subtitle?: string | undefined;
  /** Stands at the right, 104 by 104, unless long words need its room. */
  readonly image?: ReactNode;
  /** Stands above a centred heading. */
  readonly icon?: ReactNode;
  readonly centerAlign?: boolean;
  readonly testID?: string;
}

/** The large heading at the top of a screen. */
export function MainHeading({ title, subtitle, image, icon, centerAlign = false, testID }: MainHeadingProps) {
  const { textSecondary } = useColorTheme();
  const level = useContext(TitleLevel);
  // The hook stands left of `&&` so that it runs on every render, as hooks must. At a width of 319
  // the image is left out, at 320 it shows.
  const hasImage = usePageWidth() >= 320 && image !== undefined;
  // An image rules out centring, and with it the icon, even on a page too narrow to show that
  // image.
  const isCentred = centerAlign && image === undefined;
  const align = isCentred ? ({ textAlign: 'center', style: balanced } as const) : {};
  return (
    <View style={styles.heading} testID={testID}>
      <View style={styles.texts}>
        {isCentred && <View style={styles.icon}>{icon}</View>}
        <SarvoText.header6 role="heading" aria-level={level} {...align}>
          {title}
        </SarvoText.header6>
        {subtitle ? (
          <SarvoText.body2 color={textSecondary} {...align}>
            {subtitle}
          </SarvoText.body2>
        ) : null}
      </View>
      {hasImage && <View style={styles.image}>{image}</View>}
    </View>
  );
}

/** Browsers then leave no single word in the last line. */
const balanced = { textWrap: 'balance' } as object;

/**
 * The column's own gap of `spacing.xs` is taken off the icon's margin, so that the space below the
 * icon comes to `spacing.m` in all.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
  icon: { alignItems: 'center', marginBottom: spacing.m - spacing.xs },
  image: { width: 104, height: 104, alignItems: 'center', justifyContent: 'center' },
});
