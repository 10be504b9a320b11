/*
 * Lays out the introduction to any kind of purchase: heading, picture and text, then the notes.
 * What differs between the kinds comes from introductions.ts as keys, which are turned into texts
 * and pictures here, so a new kind needs no change to this layout.
 */
import { useL10n } from 'sarvo_l10n';
import { MainHeading, SectionDivider, SectionHeading } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import type { Purchase } from '../../domain/Purchase.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { drawn } from '../pictures.ts';
import { IntroductionNotes } from './IntroductionNotes.tsx';
import { introductions } from './introductions.ts';

export interface IntroductionViewProps {
  readonly purchase: Purchase;
  /**
   * Runs when the primary button is pressed. What follows is up to the screen that passes it; the
   * view does not navigate by itself.
   */
  readonly onContinue: () => void;
}

/** What a purchase of this kind is, and how it goes. */
export function IntroductionView({ purchase, onContinue }: IntroductionViewProps) {
  const l10n = useL10n(L10nTiroTransactions);
  const { testID, title, picture, heading, text, notesTitle } = introductions[purchase];
  return (
    <InfoScreen
      testID={testID}
      appBarTestID="__welcomeAppBar__"
      appBarTitle={l10n[title]}
      leading="goBack"
      primaryButtonText={l10n.continueWord}
      onPrimaryButtonPressed={onContinue}
      primaryButtonKey="__continueButton__"
    >
      <MainHeading title={l10n[heading]} subtitle={l10n[text]} image={drawn(picture, 96)} />
      <SectionDivider />
      <SectionHeading title={l10n[notesTitle]} />
      <IntroductionNotes purchase={purchase} />
    </InfoScreen>
  );
}
