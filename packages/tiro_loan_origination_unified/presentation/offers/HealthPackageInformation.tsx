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
import type { VasBenefits } from '../../domain/offers/VasProduct.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** Who provides the health package: links in a markdown text. */
const partner = {
  phone: '[+91 00 0000 0000](tel:+910000000000)',
  email: '<care@health.tiro.example>',
  website: '<https://health.tiro.example/>',
  android: '<https://health.tiro.example/android>',
  ios: '<https://health.tiro.example/ios>',
};

const firstQuestions = [1, 2, 3] as const;
const otherQuestions = [4, 5, 6, 7, 8, 9, 10, 11] as const;
type Question = (typeof firstQuestions | typeof otherQuestions)[number];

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
      {firstQuestions.map(drawQuestion)}
      <AnimatedClipRect open={isExpanded} duration={200}>
        {otherQuestions.map(drawQuestion)}
      </AnimatedClipRect>
      <TertiaryButton
        text={isExpanded ? l10n.viewLess : l10n.viewAll}
        onPressed={() => setIsExpanded(!isExpanded)}
      />
    </>
  );
}
