/*
 * Draws the closing page of a journey by looking up its texts, button and image in journeyEnds and
 * translating the keys. The caller may replace what the primary button does; without that it goes
 * to the main screen.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import type { ErrorType } from '../domain/elements/JourneyError.ts';
import { L10nSarvoDynamicForms } from '../l10n/L10nSarvoDynamicForms.ts';
import { journeyEnds } from './journeyEnds.ts';

interface JourneyEndScreenProps {
  readonly type: ErrorType;
  /** In place of going home. */
  readonly onPressed?: (() => void) | undefined;
}

/** Tells why a journey ended without what the customer wanted. */
export function JourneyEndScreen({ type, onPressed }: JourneyEndScreenProps) {
  const l10n = useL10n(L10nSarvoDynamicForms);
  const navigator = useNavigator();
  const goHome = () => void navigator.toMainScreen();
  // The table has an entry for each ErrorType, so the lookup needs no fallback. appBarTitle alone
  // may be absent, and the bar then gets an empty title.
  const { appBarTitle, title, subtitle, button, image } = journeyEnds[type];
  return (
    <InfoScreen
      appBarTitle={appBarTitle ? l10n[appBarTitle] : ''}
      leading={type === 'inactivity' ? 'close' : 'none'}
      onClose={goHome}
      image={image}
      title={l10n[title]}
      titleKey="__cancellation_heading__"
      subtitle={l10n[subtitle]}
      primaryButtonText={l10n[button]}
      onPrimaryButtonPressed={onPressed ?? goHome}
    />
  );
}
