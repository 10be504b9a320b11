/*
 * Draws what is special to a card offer: a heading with the limit, and the ways to receive the
 * card. Delivery methods arrive as strings, are matched against the known ones and then look up
 * their texts and picture in one table. A tap only calls back; the mark follows the method
 * selected in the offer.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, enumValueFromString } from 'sarvo_shared_core';
import { Alert, MainHeading, SectionHeading, SelectableContainer, spacing } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import type { ProductOfferDetailCredit } from '../../domain/offers/ProductOffer.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { VasPicture } from './VasPicture.tsx';

interface CreditHeaderProps {
  readonly limit: number;
  readonly isVirtual: boolean;
}

export function CreditHeader({ limit, isVirtual }: CreditHeaderProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const amount = CurrencyFormatter.formatCurrency(limit);
  return (
    <MainHeading
      centerAlign
      title={(isVirtual ? l10n.virtualCreditCardLimit(amount) : l10n.creditCardLimit(amount)).trim()}
      icon={<Mascot pose={isVirtual ? '4star' : '4star_card'} size={100} />}
    />
  );
}

/**
 * Titles and subtitles are keys into the translations, so `as const` is needed for `l10n[title]`
 * to type-check.
 */
const deliveries = {
  home: {
    title: 'deliveryToCurrentAddress',
    subtitle: 'deliveryToCurrentAddressDescription',
    picture: 'truck',
  },
  pos: { title: 'pickUpAtStore', subtitle: 'pickUpAtStoreDescriptiopn', picture: 'shop' },
} as const;
/**
 * Strings from the offer are matched against this list, so an entry in `deliveries` alone would
 * not be offered.
 */
const deliveryMethods = ['home', 'pos'] as const;

interface CreditFooterProps {
  readonly offer: ProductOfferDetailCredit;
  readonly onDeliveryChanged: (method: keyof typeof deliveries) => void;
}

/** How the card comes to the customer. */
export function CreditFooter({ offer, onDeliveryChanged }: CreditFooterProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const selected = enumValueFromString(deliveryMethods, offer.selectedDeliveryMethod);
  // An undefined entry keeps its place here and is skipped when drawn. The notice below is for an
  // offer that lists no methods at all.
  const offered = offer.deliveryMethods.map(({ value }) => enumValueFromString(deliveryMethods, value));
  if (offered.length === 0) {
    return (
      <View style={styles.notice}>
        <Alert type="info" text={l10n.creditCardDeliveryTime} />
      </View>
    );
  }
  return (
    <>
      <SectionHeading title={l10n.howReceiveCreditCard} />
      <View style={styles.methods}>
        {offered.map((method) => {
          // Has to come before the lookup, as destructuring the missing entry would throw.
          if (method === undefined) return null;
          // The selected method gets no `onTap`: with 'home' selected, only 'pos' can call back.
          const { title, subtitle, picture } = deliveries[method];
          return (
            <SelectableContainer
              key={method}
              title={l10n[title]}
              subtitle={l10n[subtitle]}
              leading={<VasPicture motif={picture} />}
              isSelected={method === selected}
              onTap={method === selected ? undefined : () => onDeliveryChanged(method)}
            />
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  notice: { padding: spacing.m },
  methods: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
