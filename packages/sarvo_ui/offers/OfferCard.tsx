/*
 * Draws an offer as a card with a shadow, its texts on the left and a tall picture on the right.
 * The width depends on the page and on whether other cards stand beside it. While loading, an
 * empty card of that width shimmers instead.
 */
import { StyleSheet, View } from 'react-native';
import { WideTap } from '../containers/WideTap.tsx';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { argb, withOpacity } from '../themes/colors.ts';
import { radius, spacing } from '../themes/layout.ts';
import { usePageWidth } from '../utils/usePageWidth.ts';
import { SmallButton } from '../widgets/buttons/SmallButton.tsx';
import { asImage } from '../widgets/images/asImage.tsx';
import { SarvoShimmer } from '../widgets/progress/SarvoShimmer.tsx';
import { OfferText } from './OfferText.tsx';

/**
 * Shared with `OfferBanner`, which takes all of it but `imageAsset`.
 */
export interface OfferCardProps {
  readonly label: string;
  /** Formatted money; empty when the offer has none. */
  readonly amount: string;
  readonly description: string;
  /**
   * The card uses it only if `imageAsset` is undefined; an empty `imageAsset` still takes
   * precedence.
   */
  readonly imageUrl: string;
  /** A picture that came with the app, in place of `imageUrl`. */
  readonly imageAsset?: string | undefined;
  readonly buttonText: string;
  /**
   * Given both to the card as a whole and to the button on it.
   */
  readonly onTap: () => void;
  /** The card stands beside others. */
  readonly isInRow: boolean;
  /**
   * While it is true, none of the texts are drawn and there is nothing to tap.
   */
  readonly isLoading: boolean;
  readonly testID?: string;
}

export function OfferCard(props: OfferCardProps) {
  const { white } = useColorTheme();
  const width = offerCardWidth(usePageWidth(), props.isInRow);
  const card = [styles.card, { width, backgroundColor: white }];
  if (props.isLoading) {
    return (
      <SarvoShimmer isLoading>
        <View style={card} />
      </SarvoShimmer>
    );
  }
  return (
    <WideTap onTap={props.onTap} style={card} testID={props.testID}>
      <View style={styles.texts}>
        <OfferText
          label={props.label}
          amount={props.amount}
          amountStyle="header6"
          description={props.description}
          button={<SmallButton text={props.buttonText} onPressed={props.onTap} />}
        />
      </View>
      {asImage(props.imageAsset ?? props.imageUrl, {
        width: 104,
        height: 200,
        fit: 'cover',
        hideMissing: true,
        imagePackage: 'tiro_loan_origination_unified_core',
      })}
    </WideTap>
  );
}

/**
 * The space between two neighbouring columns, in the same unit as the page width.
 */
const gutter = 8;

/** Alone as wide as the page allows; beside others ten of twelve columns. */
export function offerCardWidth(pageWidth: number, isInRow: boolean): number {
  // The page keeps a margin of `spacing.m` on both sides. With a margin of 16, a page of 384
  // leaves 352.
  const width = pageWidth - 2 * spacing.m;
  // Twelve columns have eleven gutters between them, so adding one more makes twelve equal steps.
  // Ten steps less the last gutter are the card: (352 + 8) / 12 * 10 - 8 = 292. The rest lets the
  // next card peek in.
  return isInRow ? ((width + gutter) / 12) * 10 - gutter : width;
}

/**
 * `overflow` cuts the picture off at the rounded corners. The height is only a minimum, so longer
 * texts make the card grow.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 204,
    borderRadius: radius.m,
    overflow: 'hidden',
    boxShadow: `0 2px 12px ${withOpacity(argb(0xff8595a6), 0.25)}`,
  },
  texts: {
    flex: 1,
    paddingLeft: spacing.m,
    paddingVertical: spacing.m,
    paddingRight: spacing.s,
  },
});
