/*
 * Shows one of a fixed set of texts, picked by its type. The table turns the type into the
 * back-end's key and the name of a localized title; the key loads the text, and the title stands
 * in the app bar from the first render on, also while loading or after a failure. The caller
 * decides through showCloseButton whether there is a footer button to close the screen.
 */
import { View } from 'react-native';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { type TextKey, useL10n } from 'sarvo_l10n';
import { FooterButton, spacing } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import type { FixedDocumentScreenArguments, FixedDocumentType } from 'tiro_domain';
import { documentsRepository } from '../../infrastructure/documentsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContentMarkdown } from '../shared/ContentMarkdown.tsx';

/**
 * Limits the titles in the table to texts that exist in the localization, so a misspelt one fails
 * the type check instead of leaving the app bar empty.
 */
type Title = TextKey<typeof L10nTiroContent>;

/** By which the back-end keeps each text, and what the screen is called meanwhile. */
const documents: Readonly<Record<FixedDocumentType, readonly [key: string, title: Title]>> = {
  privacyPolicy: ['privacyPolicy', 'consent'],
  termsOfUse: ['termsOfUse', 'menuDocuments'],
  dataConsent: ['dataConsent', 'consent'],
  declaration: ['scan-mandate-declaration', 'declaration'],
  grievance: ['grievance-policy', 'consent'],
  rbiDisclaimer: ['rbiDisclaimer', 'rbiDesclaimer'],
  pricingDisclaimer: ['pricingDisclaimer', 'pricingDisclaimer'],
  returnPolicy: ['return-policy', 'returnRefundPolicy'],
  directDebitTnC: ['direct-debit-tc', 'directDebitTNC'],
  directDebitDisclaimer: ['direct-debit-disclaimer', 'directDebitDisclaimer'],
  bankVerificationConsent: ['bank-verification-consent', 'bankVerificationConsent'],
  flipkartGiftcardTnc: ['gift-card-terms', 'giftCardTNC'],
  whatIsDalvor: ['whatIsDalvor', 'whatIsDalvor'],
  termsAndContionsDalvor: ['termsAndConditionsDalvor', 'termsAndConditions'],
  termsAndContionsWithdrawal: ['lumar-withdrawal-terms', 'termsAndConditions'],
};

/** A legal or product text. */
export function FixedDocumentScreen({ type, showCloseButton }: FixedDocumentScreenArguments) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  // Called with true by the footer button alone. Without that button, as when DocumentConsent
  // opens this screen, the customer leaves by the usual way back.
  const { close } = useEntry();
  // For "grievance" this gives the key "grievance-policy" and the title "consent". The table is a
  // full Record, so a new document type does not compile until it has its row, and the lookup
  // finds a pair for each type. Keys and types may differ in spelling, so the type must not be
  // sent in place of the key.
  const [key, title] = documents[type];
  const content = useLoaded(() => documentsRepository(di).getDocumentById(key));
  return (
    <SarvoScaffold
      testID="__fixedDocumentScreen__"
      appBar={<SarvoAppBar title={l10n[title]} />}
      body={
        <LoadedView content={content} screenName="documents" errorTitle={l10n.tiroContentErrorDocumentLoad}>
          {({ text }) => (
            <StickyFooterShadow
              content={
                <View style={{ padding: spacing.m }}>
                  <ContentMarkdown text={text} />
                </View>
              }
            />
          )}
        </LoadedView>
      }
      bottomNavigationBar={
        showCloseButton && (
          <FooterButton
            text={l10n.close}
            onPressed={() => close(true)}
            testID="__fixedDocumentScreenCloseButton__"
          />
        )
      }
    />
  );
}
