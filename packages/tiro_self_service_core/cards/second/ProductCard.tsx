/*
 * Lays out one second-generation card from a card state and its look: heading, graph and alert on
 * top, then the due rows, then a button. Title, number and due facts are read from the card
 * itself, while the look says which of the optional parts appear. A tap on the content goes to
 * openProduct and a tap on the button to ActionButton, so the two stay in separate areas.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Alert, AssetSvgImage, radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../page/formatFact.ts';
import { dueAmountOf, type FinancialCardState } from '../../products/FinancialCardState.ts';
import { packageName, productPicture } from '../../products/pictures.ts';
import { featuresOf } from '../../products/products.ts';
import { ActionButton } from '../ActionButton.tsx';
import { alertText } from '../cardTexts.ts';
import { openProduct } from '../openProduct.ts';
import { dueLabel, partKeyOf, productNumber, productTitle, testKeysOf } from '../productFacts.ts';
import { CardGraph } from './CardGraph.tsx';
import type { ProductCardLook } from './ProductCardLook.ts';

interface ProductCardProps {
  readonly card: FinancialCardState;
  readonly look: ProductCardLook;
}

/** A product as the second generation of cards shows it. */
export function ProductCard({ card, look }: ProductCardProps) {
  const core = useSarvoCore();
  useL10n(L10nTiroSelfService);
  const { white, highlight } = useColorTheme();
  // These parts are independent of one another: a card can show the due rows and a button
  // together, whereas the single footer of the first generation has room for one of them.
  const { alert, hasDue, button } = look;
  // Graph and alert get the currency from here, and CardData reads it from the same contract, so
  // the amounts on a card agree.
  const { currency } = card.contract.contractInfo;
  // Built once because either wrapper below may hold it. A product with open gets a Pressable; one
  // without gets a plain View, so it neither has the button role nor lights up under a finger.
  const content = (
    <>
      <View style={styles.top}>
        <CardHeading card={card} />
        <CardGraph {...{ look, currency }} testID={partKeyOf(card, 'Graph_')} />
        {alert && <Alert type={alert.type} text={alertText(alert, currency)} allCornersRounded />}
      </View>
      {hasDue && <CardData card={card} />}
    </>
  );
  return (
    <View style={[styles.card, { backgroundColor: white }]} testID={testKeysOf(card).card}>
      {featuresOf(card.product).open ? (
        <Pressable
          role="button"
          onPress={() => openProduct(core, card, 'second')}
          style={({ pressed }) => [styles.content, pressed && { backgroundColor: highlight }]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {button && (
        <View style={styles.button}>
          <ActionButton card={card} action={button} generation="second" />
        </View>
      )}
    </View>
  );
}

function CardHeading({ card }: { readonly card: FinancialCardState }) {
  const { textSecondary } = useColorTheme();
  // The label belongs to the number: a product may supply its own pair, and otherwise this is the
  // contract number, labelled as a contract for loans and as an account for the rest.
  const { label, number } = productNumber(card);
  return (
    <View style={styles.heading} testID={partKeyOf(card, 'HeaderImage__')}>
      <AssetSvgImage package={packageName} name={productPicture(card.product)} width={40} height={40} />
      <View style={styles.names}>
        <SarvoText.subtitle1 maxLines={2}>{productTitle(card)}</SarvoText.subtitle1>
        <SarvoText.caption2 color={textSecondary}>{`${label} ${number}`}</SarvoText.caption2>
      </View>
    </View>
  );
}

/** When how much is due. */
function CardData({ card }: { readonly card: FinancialCardState }) {
  const { textSecondary, grey7 } = useColorTheme();
  const { dueDate } = L10nTiroSelfService;
  // Both rows are drawn whenever CardData is, with no check for a paid-up contract, so it is up to
  // hasDue in the look to leave them out. The labels serve as keys below and therefore have to
  // differ from each other.
  const rows = [
    { label: dueDate, value: formatDay(card.contract.dueDate) },
    { label: dueLabel(card), value: formatMoney(dueAmountOf(card), card.contract.contractInfo.currency) },
  ];
  return (
    <View style={styles.data} testID={partKeyOf(card, 'Data__')}>
      <View style={{ height: 1, backgroundColor: grey7 }} />
      {rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <SarvoText.caption2 color={textSecondary} style={styles.label}>
            {label}
          </SarvoText.caption2>
          <SarvoText.body3>{value}</SarvoText.body3>
        </View>
      ))}
    </View>
  );
}

/**
 * The content has padding on all sides, so the button drops its top padding to avoid a double gap.
 * The names take the width left beside the picture, which lets a long title wrap onto its second
 * line instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, marginVertical: 6, borderRadius: radius.m, overflow: 'hidden' },
  content: { flexGrow: 1, justifyContent: 'space-between', padding: spacing.m, gap: spacing.s },
  top: { gap: spacing.m },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  names: { flex: 1 },
  data: { gap: spacing.s },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.s },
  label: { flexShrink: 1 },
  button: { padding: spacing.m, paddingTop: 0 },
});
