/*
 * Lays out the screen on which card data is typed: a heading, a picture of the card with the
 * caller's inputs over it, and a button that calls customer service. It keeps no state and judges
 * nothing. The inputs come in as ready nodes, so what is typed stays with the screen that made
 * their controllers, and that screen also decides whether a footer button or the typing itself
 * starts the check.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainHeading, radius, SarvoText, spacing, TertiaryButton, useColorTheme } from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { cardHeight, cardWidth } from '../cards/CardFace.tsx';
import { drawn } from '../pictures.ts';

interface CardDataViewProps {
  readonly appBarTitle: string;
  readonly title: string;
  /**
   * Only cardEmbossName is read from it, and shown in capitals. The asterisks before the digits
   * are a fixed text, not made from the card's number.
   */
  readonly card: CardInfo;
  /** Takes the last digits of the card's number. */
  readonly digitsField: ReactNode;
  /**
   * Without it the card shows just the line of digits and the name. The label is drawn on the
   * card, before the field.
   */
  readonly expiry?: { readonly label: string; readonly field: ReactNode };
  /** For those who still have no card. */
  readonly service: { readonly question: string; readonly button: string; readonly onCall: () => void };
  /**
   * A screen that judges on a button puts the button here; one that judges while the customer
   * types leaves it out.
   */
  readonly footer?: ReactNode;
  readonly isLoading: boolean;
  /**
   * Handed to the app bar as it is, undefined included.
   */
  readonly onGoBack?: () => void;
}

/** A card with gaps where the customer types what is printed there. */
export function CardDataView(props: CardDataViewProps) {
  const { appBarTitle, title, card, digitsField, expiry, service, footer, isLoading, onGoBack } = props;
  // White is for what stands on the picture, textSecondary for the question below it.
  const { white, textSecondary } = useColorTheme();
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={appBarTitle} onGoBack={onGoBack} />}
      body={
        <ProgressContainer isLoading={isLoading} keepContentVisible>
          <StickyFooterShadow
            content={
              <>
                <MainHeading title={title} />
                <View style={styles.card}>
                  <View style={StyleSheet.absoluteFill}>{drawn('plasticCard', cardWidth, cardHeight)}</View>
                  <View style={styles.line}>
                    <SarvoText.subtitle1 color={white} aria-hidden>
                      **** **** ****
                    </SarvoText.subtitle1>
                    {digitsField}
                  </View>
                  {expiry && (
                    <View style={styles.line}>
                      <SarvoText.caption4 color={white}>{expiry.label}</SarvoText.caption4>
                      {expiry.field}
                    </View>
                  )}
                  <SarvoText.caption2 color={white} softwrap={false}>
                    {card.cardEmbossName.toUpperCase()}
                  </SarvoText.caption2>
                </View>
                <View style={styles.service}>
                  <SarvoText.body2 color={textSecondary} textAlign="center">
                    {service.question}
                  </SarvoText.body2>
                  <TertiaryButton
                    text={service.button}
                    onPressed={service.onCall}
                    testID="__callServiceButton__"
                  />
                </View>
              </>
            }
            footer={footer}
          />
        </ProgressContainer>
      }
    />
  );
}

/**
 * The card box has the very size the picture is drawn at. The picture is placed absolutely and
 * takes no room in the column, so flex-end moves just the lines to the bottom edge, and overflow
 * cuts the picture at the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: cardWidth,
    height: cardHeight,
    padding: spacing.m,
    justifyContent: 'flex-end',
    gap: spacing.s,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  service: { alignItems: 'center', gap: spacing.s, padding: spacing.l },
});
