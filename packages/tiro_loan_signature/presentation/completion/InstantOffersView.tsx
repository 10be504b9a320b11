/*
 * Shows offers for further loans as cards that scroll sideways. The type of an offer picks its
 * picture and texts, its value and currency go into the title, and an offer of an unknown type is
 * left out. The offers are read from the list here, not drawn by views of their own, and their
 * buttons all open the same loan wizard.
 */
import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { radius, SectionHeading, SideScroll, spacing, useColorTheme } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import type { LoanSignatureInstantOffers } from '../../domain/completion/afterSigning.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { moneyIn } from '../shared/figures.ts';
import { InformationSection } from './InformationSection.tsx';

/**
 * The keys are the type names as the offers carry them. `as const` keeps the texts as exact keys,
 * which lets `l10n` be indexed by them; a new kind needs only a line here and its texts.
 */
const kinds = {
  cash_loan: { motif: 'cash', title: 'cashLoanOfferTitle', subtitle: 'cashLoanOfferSubtitle' },
  pellor_loan: { motif: 'card', title: 'pellorLoanOfferTitle', subtitle: 'pellorLoanOfferSubtitle' },
} as const;

/**
 * `hasOwn` rather than `in`, because `in` also finds inherited names: a type of `toString` would
 * pass and then have no texts.
 */
const isKnown = (type: string): type is keyof typeof kinds => Object.hasOwn(kinds, type);

/** Further loans for somebody who has just signed one. */
export function InstantOffersView({ element: { offers } }: ElementProps<LoanSignatureInstantOffers>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const navigator = useNavigator();
  const { grey6, white } = useColorTheme();
  // The view reads the offers directly, so it has to follow changes of the list itself.
  useElementChanges(offers);
  // Nothing about the chosen offer is passed on; the wizard only learns that it wasn't opened from
  // a pending action.
  const openOffers = () =>
    void navigator.pushTyped(Screens.GetLoanWizard, { arguments: { fromPendingAction: false } });
  return (
    <View style={{ backgroundColor: white }}>
      <SectionHeading title={l10n.instantOffersTitle} subtitle={l10n.instantOffersSubtitle} />
      <SideScroll tabIndex={0} contentContainerStyle={styles.offers}>
        {offers.map(({ id, type, value, currency }, index) => {
          // Skipped within `map`, so positions still count the unknown ones. With an unknown offer
          // between two known ones, those without ids keep the keys 0 and 2.
          if (!isKnown(type)) return null;
          const { motif, title, subtitle } = kinds[type];
          return (
            <View key={id ?? index} style={[styles.offer, { borderColor: grey6 }]}>
              <InformationSection
                motif={motif}
                title={l10n[title](moneyIn(currency)(value))}
                subtitle={l10n[subtitle]}
                action={{ text: l10n.viewDetails, onPressed: openOffers }}
              />
            </View>
          );
        })}
      </SideScroll>
    </View>
  );
}

/**
 * The fixed width makes the cards equally wide whatever their texts, and the hidden overflow keeps
 * the white row within the rounded corners.
 */
const styles = StyleSheet.create({
  offers: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  offer: { width: 300, borderWidth: 1, borderRadius: radius.m, overflow: 'hidden' },
});
