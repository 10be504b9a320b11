import type { ComponentProps } from 'react';
import { useBackGuard, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { backToCardsManagement } from '../actions/backToCardsManagement.ts';

interface CardResultScreenProps extends ComponentProps<typeof InfoScreen> {
  /** Where Back leads; to the customer's cards when left out. */
  readonly onBack?: () => void;
}

/** What came of something done with a card. Its first button leads to the customer's cards unless it says otherwise. */
export function CardResultScreen({ onBack, ...info }: CardResultScreenProps) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroCards);
  const toCards = () => backToCardsManagement(navigator);
  // What was done lies below, filled in and ready to be sent again.
  useBackGuard(() => {
    (onBack ?? toCards)();
    return false;
  });
  return (
    <InfoScreen
      testID="__cardResultScaffold__"
      appBarTestID="__cardResultAppBar__"
      scrollableKey="__cardResultScrollView__"
      image="cheer"
      primaryButtonText={l10n.tiroCardsGoToManageCard}
      primaryButtonKey="__cardResultContinueButton__"
      onPrimaryButtonPressed={toCards}
      {...info}
    />
  );
}
