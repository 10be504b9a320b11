import type { ComponentProps, ReactElement } from 'react';
import { useL10n } from 'sarvo_l10n';
import { tidy } from 'sarvo_shared_core';
import { MainHeading } from 'sarvo_ui';
import { ProgressContainer } from 'sarvo_ui_components';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { type CardNote, CardNotes, type CardText } from '../introduction/CardNotes.tsx';
import { CardResultScreen } from '../results/CardResultScreen.tsx';

export interface ReadyTexts {
  readonly appBarTitle: CardText;
  readonly title: CardText;
  readonly text: CardText;
  readonly tips: ComponentProps<typeof CardNotes>['notes'];
}

interface NextStep {
  readonly text: CardText;
  readonly onPressed: () => void;
  readonly testID: string;
}

interface CardReadyViewProps {
  readonly texts: ReadyTexts;
  /** Stands beside the heading, 104 by 104. */
  readonly image: ReactElement;
  readonly isLoading: boolean;
  /** It pays in the country only, and up to an amount. */
  readonly isLimited: boolean;
  /** The most important one first. */
  readonly steps: readonly NextStep[];
  readonly onBack: () => void;
}

const usage: readonly CardNote[] = [
  [
    'atShops',
    'tiroCardsCardActivateResultDomesticCardUsage',
    'tiroCardsCardActivateResultYouCanUseYourQzCard',
  ],
  [
    'spending',
    'tiroCardsCardActivateResult100MillionVndSpendingLimit',
    'tiroCardsCardActivateResultEnjoyYourQzCard',
  ],
];

/** A card can be used now. Tells what for, how to keep it safe, and what comes next. */
export function CardReadyView({ texts, image, isLoading, isLimited, steps, onBack }: CardReadyViewProps) {
  const l10n = useL10n(L10nTiroCards);
  const [first, second, third] = isLoading ? [] : steps;
  return (
    <CardResultScreen
      appBarTitle={l10n[texts.appBarTitle]}
      image={undefined}
      onBack={onBack}
      primaryButtonText={first && l10n[first.text]}
      onPrimaryButtonPressed={first?.onPressed}
      primaryButtonKey={first?.testID}
      secondaryButtonText={second && l10n[second.text]}
      onSecondaryButtonPressed={second?.onPressed}
      secondaryButtonKey={second?.testID}
      tertiaryButtonText={third && l10n[third.text]}
      onTertiaryButtonPressed={third?.onPressed}
      tertiaryButtonKey={third?.testID}
    >
      <ProgressContainer isLoading={isLoading} keepContentVisible={false}>
        {/* Some titles have line breaks, which were made for another width. */}
        <MainHeading title={tidy(l10n[texts.title])} subtitle={l10n[texts.text]} image={image} />
        <CardNotes title="tiroCardsPinSetupSuccessSecurityTips" notes={texts.tips} />
        {isLimited && <CardNotes title="tiroCardsCardActivateResultCardUsage" notes={usage} />}
      </ProgressContainer>
    </CardResultScreen>
  );
}
