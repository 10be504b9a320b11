/*
 * Draws an offer as a bordered banner, with its texts and button on the left and a small picture
 * on the right. It takes the props of `OfferCard` except `imageAsset`, so the picture can only
 * come from `imageUrl`. The size is worked out first, because the loading placeholder and the
 * finished banner share it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WideTap } from '../containers/WideTap.tsx';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { radius, spacing } from '../themes/layout.ts';
import { usePageWidth } from '../utils/usePageWidth.ts';
import { TertiaryButton } from '../widgets/buttons/TertiaryButton.tsx';
import { NetworkSvgImage } from '../widgets/images/NetworkSvgImage';
import { SarvoShimmer } from '../widgets/progress/SarvoShimmer.tsx';
import type { OfferCardProps } from './OfferCard.tsx';
import { OfferText } from './OfferText.tsx';

/** The newer look of an offer. */
export function OfferBanner(props: Omit<OfferCardProps, 'imageAsset'>) {
  const { white, grey7 } = useColorTheme();
  // The smaller of page width and window height keeps the banner from growing very wide when a
  // phone is turned. A page 390 wide in a window 844 high gives 390, and so does a page 844 wide
  // in a window 390 high. In a row the banner is then 390 * 0.8 = 312 wide.
  const shorterSide = Math.min(usePageWidth(), useWindowDimensions().height);
  const banner = [
    styles.banner,
    {
      width: props.isInRow ? shorterSide * 0.8 : shorterSide - spacing.m,
      backgroundColor: white,
      borderColor: grey7,
    },
  ];
  // The empty box has the same width and minimum height as the banner, so content that fits in 176
  // arrives without a jump.
  if (props.isLoading) {
    return (
      <SarvoShimmer isLoading>
        <View style={banner} />
      </SarvoShimmer>
    );
  }
  // Without an `imageUrl` no picture is drawn, and the texts grow into its place.
  return (
    <WideTap onTap={props.onTap} style={banner} testID={props.testID}>
      <OfferText
        label={props.label}
        amount={props.amount}
        amountStyle="header5"
        description={props.description}
        button={
          <TertiaryButton
            text={props.buttonText}
            onPressed={props.onTap}
            padding={{ paddingHorizontal: 0, paddingVertical: spacing.s }}
          />
        }
      />
      {props.imageUrl !== '' && (
        <NetworkSvgImage key={props.imageUrl} uri={props.imageUrl} width={56} height={56} fit="contain" />
      )}
    </WideTap>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'stretch',
    gap: spacing.m,
    minHeight: 176,
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
});
