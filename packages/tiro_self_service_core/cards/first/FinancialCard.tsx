/*
 * Lays out one first-generation card from a card state and a ready-made look: picture and header
 * on top, then due rows or a button, then an alert. The look has already settled what to say, so
 * this component only places it. A tap on the upper part goes to openProduct, while the button and
 * the alert lie outside that pressable area.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Alert, ListDivider, radius, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { FinancialCardState } from '../../products/FinancialCardState.ts';
import { ActionButton } from '../ActionButton.tsx';
import { alertText } from '../cardTexts.ts';
import { openProduct } from '../openProduct.ts';
import { testKeysOf } from '../productFacts.ts';
import { CardHeader } from './CardHeader.tsx';
import { CardPicture } from './CardPicture.tsx';
import type { FinancialCardLook } from './FinancialCardLook.ts';
import { FooterDue } from './FooterDue.tsx';

interface FinancialCardProps {
  readonly card: FinancialCardState;
  readonly look: FinancialCardLook;
}

/** A product as the first generation of cards shows it. */
export function FinancialCard({ card, look }: FinancialCardProps) {
  const core = useSarvoCore();
  useL10n(L10nTiroSelfService);
  const { white, highlight } = useColorTheme();
  const { ring, footer, alert } = look;
  // One footer field serves two purposes. 'due' and 'allSet' become rows inside the Pressable, so
  // a tap on them opens the product too; another value, such as 'repay', is a card action and
  // becomes a button below it, where its tap can't count as a tap on the card. Without a footer
  // neither is drawn.
  const isDue = footer === 'due' || footer === 'allSet';
  return (
    <View style={[styles.card, { backgroundColor: white }]} testID={testKeysOf(card).card}>
      <Pressable
        role="button"
        onPress={() => openProduct(core, card, 'first')}
        style={({ pressed }) => [styles.content, pressed && { backgroundColor: highlight }]}
      >
        <View style={styles.header}>
          <CardPicture card={card} ring={ring} />
          <CardHeader card={card} look={look} />
        </View>
        {isDue && (
          <View>
            <ListDivider />
            <FooterDue card={card} allSet={footer === 'allSet'} shown={look.amount?.value} />
          </View>
        )}
      </Pressable>
      {footer && !isDue && (
        <View style={styles.button}>
          <ActionButton card={card} action={footer} generation="first" />
        </View>
      )}
      {alert && <Alert type={alert.type} text={alertText(alert, card.contract.contractInfo.currency)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, marginVertical: 6, borderRadius: radius.m, overflow: 'hidden' },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  header: { flexDirection: 'row', gap: 12, padding: spacing.m, paddingTop: 12 },
  button: { padding: spacing.m, paddingTop: 0 },
});
