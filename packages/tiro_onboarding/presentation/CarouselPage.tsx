import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import { AssetSvgImage, SarvoText, spacing, useColorTheme } from 'sarvo_ui';

interface PageContent {
  readonly title: string;
  readonly description: string;
  /** Path of the picture in this package. */
  readonly picture: string;
  readonly testID: string;
}

interface CarouselPageProps extends PageContent {
  readonly room: { readonly width: number; readonly height: number };
}

const infoHeight = 120;
const largestPicture = 400;

export function CarouselPage({ title, description, picture, testID, room }: CarouselPageProps) {
  const { textSecondary } = useColorTheme();
  const size = Math.min(room.width - 2 * spacing.m, room.height - infoHeight - spacing.m, largestPicture);
  return (
    <View style={[styles.page, { height: room.height }]} testID={testID}>
      <View style={styles.above} />
      <AssetSvgImage package="tiro_onboarding" name={picture} width={size} height={size} />
      <View style={styles.below} />
      <View style={styles.info}>
        <SarvoText.header6 textAlign="center" role="heading" aria-level={1} style={balanced}>
          {title}
        </SarvoText.header6>
        <SarvoText.body2 textAlign="center" color={textSecondary} style={balanced}>
          {description}
        </SarvoText.body2>
      </View>
    </View>
  );
}

/** No word stands alone in the last line, where the platform can see to it. */
const balanced = { textWrap: 'balance' } as object;

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  // The picture belongs to the text more than to the edge of the screen.
  above: { flexGrow: 3 },
  below: { flexGrow: 1 },
  info: { minHeight: infoHeight, paddingHorizontal: spacing.l, gap: spacing.xs },
});
