/*
 * Lists the cards of one account and leads to their management page, either for all of them or for
 * the one tapped. CardsSection loads the cards, tracks the taps and navigates, while
 * CardsSectionView only turns the loaded content into heading, placeholder and rows. The view can
 * therefore be rendered with made-up content.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { HeadingButton, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import type { LoadedContent } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { CardRow } from '../cards/CardRow.tsx';
import { useCards } from '../cards/useCards.ts';

/** Analytics count this way to the cards among the products, not by the contract. */
const allCards = { Prop_journey_type: 'CreditCard', cd_contract_number: undefined };

/** The cards of an account, on the account's own page. */
export function CardsSection({ contractNumber }: { readonly contractNumber: string }) {
  const navigator = useNavigator();
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  // Without a pcid the page opens for the contract as a whole, with no card picked.
  const open = (pcid?: string) =>
    void navigator.pushTyped(Screens.CardsManagementScreen, {
      arguments: { contractNumber, pcid, fromCardDetail: true },
    });
  return (
    <>
      <SectionDivider />
      <CardsSectionView
        cards={useCards(contractNumber)}
        onAll={() => {
          // One tap sends two events, and only this one carries allCards; the next goes out with
          // the contract number given to useTracking.
          track('creditCardManageCardsClick', {}, allCards);
          track('creditCardDashboardClickViewAllCard');
          open();
        }}
        onCard={({ pcid }) => {
          track('creditCardDashboardClickSpecificCard');
          open(pcid);
        }}
      />
    </>
  );
}

interface CardsSectionViewProps {
  readonly cards: LoadedContent<readonly CardInfo[]>;
  readonly onAll: () => void;
  readonly onCard: (card: CardInfo) => void;
}

export function CardsSectionView({ cards, onAll, onCard }: CardsSectionViewProps) {
  const l10n = useL10n(L10nTiroCards);
  const shared = useL10n(L10nSarvoUiComponents);
  const { value = [], isLoading, isError, reload } = cards;
  // A list not yet loaded and one without cards both count as empty; isLoading and isError tell
  // them apart below.
  const isEmpty = value.length === 0;
  const hint = isError ? shared.errorCheckInternetConnection : l10n.tiroCardsNoCards;
  // After an error the button loads again, even if earlier cards are still listed: with two cards
  // kept, both rows stay, no hint appears and the button reads as a retry. Without an error it
  // leads to all cards, and is left out when there are none.
  const way = isError
    ? { text: shared.tryAgain, onPressed: reload }
    : { text: l10n.tiroCardsViewAll, onPressed: onAll, testID: '__sectionHeadingButtonHyberlink__' };
  return (
    <Section
      heading={
        <SectionHeading
          title={l10n.tiroCardsCards}
          isLoading={isLoading && isEmpty}
          subtitle={isEmpty ? hint : undefined}
          button={isError || !isEmpty ? <HeadingButton {...way} /> : undefined}
        />
      }
    >
      {/* As high as a card: what stands below must not move under a finger. */}
      {isLoading && isEmpty && <View style={styles.awaited} />}
      {value.map((card) => (
        <CardRow key={card.pcid} card={card} onTap={() => onCard(card)} />
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({ awaited: { height: 72 } });
