import { type TextKey, useL10n } from 'sarvo_l10n';
import { IconedInfoListItem, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { drawn, type PictureName } from '../pictures.ts';

export type CardText = TextKey<typeof L10nTiroCards>;

/** Its picture, its title, and more about it. */
export type CardNote = readonly [PictureName, CardText, CardText];

interface CardNotesProps {
  readonly title?: CardText;
  readonly subtitle?: CardText | undefined;
  readonly notes: readonly CardNote[];
}

/** What to do step by step, or what to know. */
export function CardNotes({ title, subtitle, notes }: CardNotesProps) {
  const l10n = useL10n(L10nTiroCards);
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
            subtitle={l10n[text]}
          />
        ))}
      </Section>
    </>
  );
}
