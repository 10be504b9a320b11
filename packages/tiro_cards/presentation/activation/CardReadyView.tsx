import type { ReactElement } from 'react';
import { useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { MainHeading } from 'sarvo_ui';
import { ProgressContainer, useLoaded } from 'sarvo_ui_components';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { CardRepositoryToken } from '../../infrastructure/CardRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { type CardNote, CardNotes, type CardText } from '../introduction/CardNotes.tsx';
import { CardResultScreen } from '../results/CardResultScreen.tsx';

interface CardReadyViewProps {
  readonly texts: {
    readonly appBarTitle: CardText;
    readonly title: CardText;
    readonly text: CardText;
    readonly tips: readonly CardNote[];
  };
  /** Stands beside the heading, 104 by 104. */
  readonly image: ReactElement;
  readonly opened: CardArguments;
  /** Comes before all else that can be done now. */
  readonly onSetUpPin?: (() => void) | undefined;
  /** Hears that the customer goes on to the video call that opens the card for payments abroad. */
  readonly onUseAbroad?: (() => void) | undefined;
  readonly onGoHome?: () => void;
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
export function CardReadyView(props: CardReadyViewProps) {
  const { texts, image, opened, onSetUpPin, onUseAbroad, onGoHome } = props;
  const l10n = useL10n(L10nTiroCards);
  const navigator = useNavigator();
  const repository = useDependency(CardRepositoryToken);
  const key = { contractNumber: opened.contractNumber, pcid: opened.card.pcid };
  const { value: limitation, ...loading } = useLoaded(() => repository.getKycLimitation(key));
  const isLimited = useFeatureFlag('f_60343_cir17_entry_points') && limitation?.readyToUnblockKYC === true;
  const isLoading = loading.isLoading && !limitation;

  const goHome = () => void navigator.toMainScreen();
  const steps = [
    onSetUpPin && {
      text: l10n.tiroCardsCardActivateResultSetUpPinButton,
      onPressed: onSetUpPin,
      testID: '__setUpPinButton__',
    },
    isLimited &&
      onUseAbroad && {
        text: l10n.tiroCardsCardActivateResultEnableInternationalCardUsage,
        onPressed: () => {
          onUseAbroad();
          void navigator.pushTyped(CardsScreens.KycIntroScreen, { arguments: opened });
        },
        testID: '__useAbroadButton__',
      },
    {
      text: l10n.tiroCardsCardActivateResultBackToHomepage,
      onPressed: () => {
        onGoHome?.();
        goHome();
      },
      testID: '__goHomeButton__',
    },
  ].filter((step) => !!step);
  const [first, second, third] = isLoading ? [] : steps;
  return (
    <CardResultScreen
      appBarTitle={l10n[texts.appBarTitle]}
      image={undefined}
      onBack={goHome}
      primaryButtonText={first?.text}
      onPrimaryButtonPressed={first?.onPressed}
      primaryButtonKey={first?.testID}
      secondaryButtonText={second?.text}
      onSecondaryButtonPressed={second?.onPressed}
      secondaryButtonKey={second?.testID}
      tertiaryButtonText={third?.text}
      onTertiaryButtonPressed={third?.onPressed}
      tertiaryButtonKey={third?.testID}
    >
      <ProgressContainer isLoading={isLoading} keepContentVisible={false}>
        <MainHeading title={l10n[texts.title]} subtitle={l10n[texts.text]} image={image} />
        <CardNotes title="tiroCardsPinSetupSuccessSecurityTips" notes={texts.tips} />
        {isLimited && <CardNotes title="tiroCardsCardActivateResultCardUsage" notes={usage} />}
      </ProgressContainer>
    </CardResultScreen>
  );
}
