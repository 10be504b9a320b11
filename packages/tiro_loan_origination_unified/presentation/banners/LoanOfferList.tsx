import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, useFeatureFlag } from 'sarvo_shared_core';
import { OfferBanner, OfferCard, SideScroll, spacing } from 'sarvo_ui';
import type { LoanOfferModel } from 'tiro_domain';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

interface LoanOfferListProps {
  readonly offers: readonly LoanOfferModel[];
  /** A row that scrolls sideways; otherwise a column. */
  readonly horizontal: boolean;
  readonly onSelect: (offer: LoanOfferModel) => void;
}

/** The offers, each with what it is worth. */
export function LoanOfferList({ offers, horizontal, onSelect }: LoanOfferListProps) {
  // One offer has nothing to scroll to, so it stands in the column even where a row was asked for.
  const isInRow = horizontal && offers.length > 1;
  // Neither id is relied on alone. The space keeps pairs apart: 1 and 23 give "1 23", while 12 and
  // 3 give "12 3".
  const items = offers.map((offer) => (
    <LoanOfferListItem
      key={`${offer.id} ${offer.offerId}`}
      offer={offer}
      isInRow={isInRow}
      onTap={() => onSelect(offer)}
    />
  ));
  if (!isInRow) return <View style={styles.column}>{items}</View>;
  // The tab index lets the keyboard reach the row and scroll it.
  return (
    <SideScroll tabIndex={0} contentContainerStyle={styles.row}>
      {items}
    </SideScroll>
  );
}

interface LoanOfferListItemProps {
  readonly offer: LoanOfferModel;
  readonly isInRow: boolean;
  readonly onTap: () => void;
}

function LoanOfferListItem({ offer, isInRow, onTap }: LoanOfferListItemProps) {
  const { buttonViewDetails } = useL10n(L10nTiroLoanOriginationUnified);
  const hasNewLook = useFeatureFlag('ff_76760_facelift_offer_cards');
  // Shared by both designs, so texts, tap and test id stay the same whichever is drawn; only the
  // images differ. An amount of 0 is shown as no amount.
  const card = {
    label: offer.subtitleBanner,
    amount: offer.amount === 0 ? '' : CurrencyFormatter.formatCurrency(offer.amount),
    description: offer.productDescription,
    buttonText: buttonViewDetails,
    onTap,
    isInRow,
    isLoading: false,
    testID: `__loanOfferListItem_${offer.id}_${offer.offerId}_`,
  };
  return hasNewLook ? (
    <OfferCard {...card} imageUrl={offer.offerImageUrl} imageAsset={offer.assetImage} />
  ) : (
    <OfferBanner {...card} imageUrl={offer.imageUrl} />
  );
}

/** Stands where offers are about to be. */
export const LoadingOffer = () => (
  <View style={styles.column}>
    <OfferBanner
      label=""
      amount=""
      description=""
      imageUrl=""
      buttonText=""
      onTap={() => {}}
      isInRow={false}
      isLoading
    />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.s },
  row: { gap: spacing.s, paddingHorizontal: spacing.m, paddingVertical: spacing.xs },
});
