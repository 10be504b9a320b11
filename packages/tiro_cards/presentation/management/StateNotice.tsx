/*
 * Maps the state of a card to a notice with a heading and a mascot, or to nothing when the state
 * calls for none.
 */
import { useL10n } from 'sarvo_l10n';
import { MainHeading, SectionDivider } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import { type CardInfo, cardStateOf } from '../../domain/CardInfo.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

/** Tells the holder of a card that can't be used why, and what to do. */
export function StateNotice({ card }: { readonly card: CardInfo }) {
  const l10n = useL10n(L10nTiroCards);
  const notActivated = l10n.tiroCardsCardListManagementByNotActivatingYourCreditCard;
  switch (cardStateOf(card)) {
    case 'inactive':
    case 'renewed':
      // A virtual card has no delivery to wait for, so it gets only the text about activation. A
      // plastic one gets the line about being on its way first, then the same text after a blank
      // line.
      return card.isVirtualCard ? (
        <Notice title={l10n.tiroCardsCardVccListManagementExcitedToUse} text={notActivated} pose="4star" />
      ) : (
        <Notice
          title={l10n.tiroCardsCardListManagementGotYourCard}
          text={`${l10n.tiroCardsCardListManagementYourCardIsOnItsWay}\n\n${notActivated}`}
          pose="4star"
        />
      );
    case 'customerFraudBlock':
    case 'partialkycBlock':
      return (
        <Notice
          title={l10n.tiroCardsYourCardBlocked}
          text={l10n.tiroCardsContactServiceForSupport}
          pose="1star"
        />
      );
    // The divider belongs to Notice, so returning null leaves no stray line above the offers.
    default:
      return null;
  }
}

interface NoticeProps {
  readonly title: string;
  readonly text: string;
  readonly pose: '1star' | '4star';
}

const Notice = ({ title, text, pose }: NoticeProps) => (
  <>
    <MainHeading title={title} subtitle={text} image={<Mascot pose={pose} size={104} />} />
    <SectionDivider />
  </>
);
