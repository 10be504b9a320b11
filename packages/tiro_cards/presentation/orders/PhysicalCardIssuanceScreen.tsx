/*
 * Lists the benefits of a plastic card and leads on to ordering one. The rows are built from texts
 * and picture names on each render, and the button passes the contract and the card on unchanged.
 * The next screen needs that same card, since its being virtual selects the texts and waives the
 * fee.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IconedInfoListItem, Section, SectionHeading } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { drawn } from '../pictures.ts';
import { amountIn } from './amountIn.ts';

/** What a plastic card is good for, for those who have a virtual one. */
export function PhysicalCardIssuanceScreen({ contractNumber, card }: CardArguments) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroCards);
  // Each row holds a picture name, a title and a text. The name also serves as the key in the
  // list, so no two rows may share one. The const assertion keeps the names as literals, which
  // lets drawn accept them; as plain strings they would not be picture names. The fee goes through
  // amountIn first, because its text may be bare digits.
  const benefits = [
    [
      'cashback',
      l10n.tiroCardsBenefitsOfPhysicalCardCashback,
      l10n.tiroCardsBenefitsOfPhysicalCardCashbackSubtitle,
    ],
    [
      'cash',
      l10n.tiroCardsBenefitsOfPhysicalCardCashLimit,
      l10n.tiroCardsBenefitsOfPhysicalCardCashLimitSubtitle,
    ],
    [
      'discount',
      l10n.tiroCardsBenefitsOfPhysicalCardDiscount,
      l10n.tiroCardsBenefitsOfPhysicalCardDiscountSubtitle,
    ],
    [
      'fee',
      l10n.tiroCardsBenefitsOfPhysicalCardFee,
      l10n.tiroCardsBenefitsOfPhysicalCardFeeSubtitle(
        amountIn(l10n.tiroCardsBenefitsOfPhysicalCardPeriodicFee),
        l10n.tiroCardsBenefitsOfPhysicalCardBillingPerMonth,
      ),
    ],
  ] as const;
  return (
    <InfoScreen
      appBarTitle={l10n.tiroCardsIssuePhysical}
      leading="goBack"
      primaryButtonText={l10n.tiroCardsContinue}
      onPrimaryButtonPressed={() =>
        void navigator.pushTyped(CardsScreens.CardReplacementScreen, { arguments: { contractNumber, card } })
      }
      primaryButtonKey="__continueButton__"
    >
      <Section
        heading={
          <SectionHeading
            title={l10n.tiroCardsBenefitsOfPhysicalCardTitle}
            subtitle={l10n.tiroCardsBenefitsOfPhysicalCardSubtitle}
          />
        }
      >
        {benefits.map(([picture, title, text]) => (
          <IconedInfoListItem key={picture} icon={drawn(picture, 32)} title={title} subtitle={text} />
        ))}
      </Section>
    </InfoScreen>
  );
}
