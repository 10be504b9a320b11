/*
 * Draws the card list as a carousel, with a banner, a notice and the offers for the card in front,
 * and its next steps in the footer. It holds no state: the selection, the secrets and the busy
 * flag come in as props, and swipes, taps and copies go out through callbacks. The parent answers
 * a swipe with a new card, which then decides the page of the carousel and what stands below it.
 * An empty list shows a short text in place of all this.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { ListDivider, PagedCarousel, SarvoText, SectionDivider, spacing, usePageWidth } from 'sarvo_ui';
import {
  type LoadedContent,
  LoadedView,
  ProgressContainer,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { TiroVisibilityDetector } from 'tiro_tracking';
import type { CardInfo } from '../../domain/CardInfo.ts';
import type { CardSecrets } from '../../domain/CardSecrets.ts';
import type { CardOffer, CardStep } from '../../domain/cardOffers.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { CardFace, cardWidth } from '../cards/CardFace.tsx';
import { CardBanner } from './CardBanner.tsx';
import { CardSteps } from './CardSteps.tsx';
import { OfferRow } from './OfferRow.tsx';
import { StateNotice } from './StateNotice.tsx';

interface CardsManagementViewProps {
  readonly cards: LoadedContent<readonly CardInfo[]>;
  /** The one in front, and what its holder can do with it. */
  readonly card: CardInfo | undefined;
  readonly offers: readonly CardOffer[];
  readonly steps: readonly CardStep[];
  /**
   * Carries the pcid it belongs to, which the carousel uses to find the page that may show it. Its
   * mere presence also turns the reveal row into a hide row.
   */
  readonly secrets: CardSecrets | undefined;
  /** Something is being done with the card. */
  readonly isBusy: boolean;
  readonly onSelected: (card: CardInfo) => void;
  /**
   * Offers and next steps share this one callback, since both are keys of the same set of actions.
   */
  readonly onAction: (action: CardOffer | CardStep) => void;
  readonly onCopy: (copied: 'number' | 'cvv') => void;
  /** Number and CVV can't be read any more. */
  readonly onOutOfSight: () => void;
}

export function CardsManagementView(props: CardsManagementViewProps) {
  const { cards, card, offers, steps, secrets, isBusy, onAction } = props;
  const l10n = useL10n(L10nTiroCards);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroCardsCardListManagement} />}
      body={
        <LoadedView content={cards} screenName="credit_card_manage_card">
          {(shown) => (
            <ProgressContainer isLoading={isBusy} keepContentVisible>
              <StickyFooterShadow
                refresh={{ onRefresh: cards.reload, isLoading: cards.isLoading }}
                content={
                  card ? (
                    <>
                      <CardBanner card={card} />
                      <Carousel {...props} cards={shown} card={card} />
                      <SectionDivider />
                      <StateNotice card={card} />
                      {offers.map((offer, index) => (
                        <Fragment key={offer}>
                          {index > 0 && <ListDivider />}
                          <OfferRow
                            offer={offer}
                            card={card}
                            isRevealed={secrets !== undefined}
                            onTap={() => onAction(offer)}
                          />
                        </Fragment>
                      ))}
                    </>
                  ) : (
                    <SarvoText.body2 textAlign="center" style={styles.empty}>
                      {l10n.tiroCardsNoCards}
                    </SarvoText.body2>
                  )
                }
                footer={card && <CardSteps card={card} steps={steps} onStep={onAction} />}
              />
            </ProgressContainer>
          )}
        </LoadedView>
      }
    />
  );
}

interface CarouselProps
  extends Pick<CardsManagementViewProps, 'secrets' | 'onSelected' | 'onCopy' | 'onOutOfSight'> {
  readonly cards: readonly CardInfo[];
  /**
   * Must be an element of cards itself and not a copy, because indexOf finds the page by identity
   * and would give -1 for an equal object.
   */
  readonly card: CardInfo;
}

function Carousel({ cards, card, secrets, onSelected, onCopy, onOutOfSight }: CarouselProps) {
  // A page is the card plus its gap, and what is left of the screen is split between both sides.
  // With a screen of 390 and a slot of 330, (390 - 330) / 2 leaves 30 of each neighbour's side to
  // peek in.
  const slot = cardWidth + spacing.m;
  return (
    <View style={styles.carousel} testID="__cardListSlider__">
      <PagedCarousel
        pages={cards}
        keyOf={({ pcid }) => pcid}
        width={slot}
        peek={(usePageWidth() - slot) / 2}
        page={cards.indexOf(card)}
        onPageChanged={(index) => {
          const next = cards[index];
          // An index outside the list gives undefined, and the selection then stays as it was.
          if (next) onSelected(next);
        }}
        drawPage={(page) => {
          // Neighbouring pages are partly visible, so the secrets go only to the page whose pcid
          // they carry; the others are drawn without them.
          const shown = page.pcid === secrets?.pcid ? secrets : undefined;
          const face = <CardFace card={page} secrets={shown} onCopy={onCopy} />;
          // The detector is wrapped around the face only while secrets are shown, so scrolling a
          // plain card out of sight reports nothing.
          return (
            <View style={styles.slot}>
              {shown ? <TiroVisibilityDetector onHidden={onOutOfSight}>{face}</TiroVisibilityDetector> : face}
            </View>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { paddingTop: spacing.l, paddingBottom: spacing.s },
  slot: { alignItems: 'center' },
  empty: { padding: spacing.xl },
});
