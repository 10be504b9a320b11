/*
 * Shows why a link led nowhere, in one of two wordings, and offers the way to the main screen.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

/**
 * False covers the case where no contract was found, which includes a link that names none.
 */
interface CardEvoucherValidationErrorScreenProps {
  /** The customer has the contract, but it is not in use. */
  readonly notValidContract: boolean;
}

/** Where a link ends whose contract can't be used. */
export function CardEvoucherValidationErrorScreen({
  notValidContract,
}: CardEvoucherValidationErrorScreenProps) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroCards);
  // Closing and the main button share this, so both lead to the main screen rather than back to
  // where the link was opened.
  const toHome = () => void navigator.toMainScreen();
  return (
    <InfoScreen
      appBarTitle={l10n.tiroCardsValidationErrorScreenTitle}
      leading="close"
      onClose={toHome}
      image="star1"
      title={l10n.tiroCardsValidationErrorScreenMainHeadingTitle}
      subtitle={
        notValidContract
          ? l10n.tiroCardsValidationErrorScreenMainHeadingContractInvalidContent
          : l10n.tiroCardsValidationErrorScreenMainHeadingContent
      }
      primaryButtonText={l10n.tiroCardsValidationErrorScreenBackToHome}
      onPrimaryButtonPressed={toHome}
    />
  );
}
