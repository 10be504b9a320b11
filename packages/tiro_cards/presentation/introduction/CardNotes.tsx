/*
 * Draws a list of notes under an optional heading, each with a picture, a title and a text.
 * Callers pass text keys, which are looked up here. A text with a gap is a function instead of a
 * string, and gets the hotline number filled in.
 */
import { useSarvoCore } from 'sarvo_core';
import { type TextKey, useL10n } from 'sarvo_l10n';
import { IconedInfoListItem, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import { MarketSettings } from 'tiro_config';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { drawn, type PictureName } from '../pictures.ts';

export type CardText = TextKey<typeof L10nTiroCards>;

/** Its picture, its title, and more about it. */
export type CardNote<T = CardText> = readonly [PictureName, CardText, T];

interface CardNotesProps {
  readonly title?: CardText;
  /**
   * Shows only together with a title: without one, the whole heading is left out.
   */
  readonly subtitle?: CardText | undefined;
  /** One has a gap for the number to call. */
  readonly notes: readonly CardNote<CardText | 'tiroCardsPinCallCustomerServiceContent'>[];
}

/** What to do step by step, or what to know. */
export function CardNotes({ title, subtitle, notes }: CardNotesProps) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroCards);
  // A plain text comes back as it is, one with a gap is called with the first hotline. The
  // market's settings are asked for only in that second case.
  const read = (name: (typeof notes)[number][2]) => {
    const text = l10n[name];
    return typeof text === 'string' ? text : text(di.get(MarketSettings).contact.hotlines[0]);
  };
  // The heading's key tells the items apart for React, so a heading must not stand twice in one
  // list.
  return (
    <>
      <SectionDivider />
      <Section
        heading={title && <SectionHeading title={l10n[title]} subtitle={subtitle && l10n[subtitle]} />}
      >
        {notes.map(([picture, heading, text]) => (
          <IconedInfoListItem
            key={heading}
            icon={drawn(picture, 32)}
            title={l10n[heading]}
            subtitle={read(text)}
          />
        ))}
      </Section>
    </>
  );
}
