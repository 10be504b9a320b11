/*
 * Shows the benefits of the health package and a list of questions with their answers. The
 * partner's contacts are turned into markdown links once, when the module loads, and are filled
 * into the answers that name the partner. The first three questions stand open to view, the others
 * unfold with a button. Links tapped in an answer are handed to the platform.
 */
import { KubPlatform } from 'kub_platform';
import { useState } from 'react';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  AnimatedClipRect,
  InfoListItem,
  ListDivider,
  ListItemRowExpandable,
  SectionHeading,
  spacing,
  TertiaryButton,
} from 'sarvo_ui';
import { Markdown } from 'sarvo_ui_components';
import { lender } from 'tiro_config';
import type { VasBenefits } from '../../domain/offers/VasProduct.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** Who provides the health package: links in a markdown text. */
const [phone, ...addresses] = lender.healthPartner;
/**
 * Order matters in the configured list: after the phone come email, website, android and ios.
 * Angle brackets make each a markdown autolink, and one that is missing becomes an empty text.
 */
const [email = '', website = '', android = '', ios = ''] = addresses.map((address) => `<${address}>`);
/**
 * The label keeps its spaces and the target drops them: "12 34 56" gives `[12 34 56](tel:123456)`.
 * This runs on loading, so `phone` has to be a string even where there is no number.
 */
const partner = { phone: `[${phone}](tel:${phone.replaceAll(' ', '')})`, email, website, android, ios };

/** Their answers name the partner. */
const aboutPartner: readonly number[] = [1, 2, 9];
/**
 * Without a phone 1, 2 and 9 drop out, and the three questions shown first are 3, 4 and 5.
 */
const questions = ([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const).filter(
  (question) => phone || !aboutPartner.includes(question),
);
type Question = (typeof questions)[number];

/** What the health package gives, and what customers ask about it. */
export function HealthPackageInformation({ benefits }: { readonly benefits: VasBenefits | undefined }) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const [isExpanded, setIsExpanded] = useState(false);
  const answers = {
    1: l10n.haAnswer1(partner.phone, partner.email),
    2: l10n.haAnswer2(partner.website, partner.android, partner.ios),
    3: l10n.haAnswer3,
    4: l10n.haAnswer4,
    5: l10n.haAnswer5,
    6: l10n.haAnswer6,
    7: l10n.haAnswer7,
    8: l10n.haAnswer8,
    9: l10n.haAnswer9(partner.phone, partner.email),
    10: l10n.haAnswer10,
    11: l10n.haAnswer11,
  };
  // One number picks both title and answer, so a new question needs a `haQuestion` text and an
  // entry in `answers`.
  const drawQuestion = (number: Question) => (
    <ListItemRowExpandable
      key={number}
      title={l10n[`haQuestion${number}`].trim()}
      expandedContent={
        <Markdown
          data={answers[number]}
          selectable={false}
          onTapLink={(_, target) => void KubPlatform.launchUrl(target)}
        />
      }
    />
  );
  // With `benefits` undefined the heading has no subtitle and no rows follow, but the questions
  // are still drawn.
  return (
    <>
      <SectionHeading title={l10n.membershipBenefits} subtitle={benefits?.caption.asLocalizedString()} />
      <View style={{ paddingHorizontal: spacing.xs }}>
        {benefits?.items.map(({ label, value }, index) => (
          <View key={String(index)}>
            <InfoListItem label={label.asLocalizedString()} value={value.asLocalizedString()} />
            <ListDivider />
          </View>
        ))}
      </View>
      <SectionHeading title={l10n.stillSomeQuestions} />
      {questions.slice(0, 3).map(drawQuestion)}
      <AnimatedClipRect open={isExpanded} duration={200}>
        {questions.slice(3).map(drawQuestion)}
      </AnimatedClipRect>
      <TertiaryButton
        text={isExpanded ? l10n.viewLess : l10n.viewAll}
        onPressed={() => setIsExpanded(!isExpanded)}
      />
    </>
  );
}
