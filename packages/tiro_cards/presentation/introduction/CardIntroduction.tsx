/*
 * Draws an introduction page from plain data: a heading with an image, a list of notes below it,
 * and one button to go on. The caller keeps the data as text keys, and they are read in the
 * customer's language only when the page is drawn. What the button and the way back do is left to
 * the caller.
 */
import type { ComponentProps, ReactElement } from 'react';
import { useL10n } from 'sarvo_l10n';
import { MainHeading } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { CardNotes, type CardText } from './CardNotes.tsx';

/**
 * Holds no words and no handlers, so a page can keep it as one constant outside its component.
 */
export interface Introduction {
  readonly appBarTitle: CardText;
  /** Stands beside the heading, 104 by 104. */
  readonly image: ReactElement;
  readonly title: CardText;
  readonly text: CardText;
  /**
   * Goes to CardNotes whole, so a heading above the notes is optional here too.
   */
  readonly steps: ComponentProps<typeof CardNotes>;
  readonly button: CardText;
}

interface CardIntroductionProps extends Pick<ComponentProps<typeof InfoScreen>, 'onGoBack'> {
  readonly introduction: Introduction;
  readonly onContinue: () => void;
  /**
   * Left out by pages whose button has nothing to wait for.
   */
  readonly isLoading?: boolean;
}

/** What the customer is about to do with a card, and what it takes. */
export function CardIntroduction({ introduction, onContinue, isLoading, onGoBack }: CardIntroductionProps) {
  const l10n = useL10n(L10nTiroCards);
  const { appBarTitle, image, title, text, steps, button } = introduction;
  return (
    <InfoScreen
      appBarTitle={l10n[appBarTitle]}
      leading="goBack"
      onGoBack={onGoBack}
      primaryButtonText={l10n[button]}
      onPrimaryButtonPressed={onContinue}
      isPrimaryButtonLoading={isLoading}
      primaryButtonKey="__continueButton__"
    >
      <MainHeading title={l10n[title]} subtitle={l10n[text]} image={image} />
      <CardNotes {...steps} />
    </InfoScreen>
  );
}
