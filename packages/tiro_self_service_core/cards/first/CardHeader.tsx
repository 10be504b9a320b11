/*
 * Draws the top of a first-generation card: title with chips, number line, then an optional amount
 * and an optional instalment graph. What to show is already decided in the look; this code only
 * turns its text keys into words, its tones into colours and its figures into money or a bar. The
 * card itself supplies the title, number, currency and test keys.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from 'sarvo_shared_core';
import { argb, SarvoText, SimpleChip, StatusGraph, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../page/formatFact.ts';
import type { FinancialCardState } from '../../products/FinancialCardState.ts';
import { partKeyOf, productNumber, productTitle } from '../productFacts.ts';
import type { CardChip, FinancialCardLook } from './FinancialCardLook.ts';

/**
 * The satisfies clause makes a new chip tone fail to compile until it has colours here, while the
 * literal types are kept.
 */
const tones = {
  negative: { textColor: argb(0xffbd0811), backgroundColor: argb(0xfffff2f3) },
  warning: { textColor: argb(0xffa94800), backgroundColor: argb(0xfffff3e0) },
  information: { textColor: argb(0xff006fc2), backgroundColor: argb(0xffe5f3fb) },
} as const satisfies Record<CardChip['tone'], object>;

interface CardHeaderProps {
  readonly card: FinancialCardState;
  readonly look: FinancialCardLook;
}

/** Name, number and state of a product, and the figure that matters most. */
export function CardHeader({ card, look: { chips, amount, instalments } }: CardHeaderProps) {
  // A pale amount takes the secondary colour, which the title and the amount's label use too.
  const { textPrimary, textSecondary } = useColorTheme();
  // The label comes with the number, as both depend on the product.
  const { label, number } = productNumber(card);
  // The look carries bare values; their currency is that of the contract.
  const { currency } = card.contract.contractInfo;
  return (
    <View style={styles.column}>
      <View style={styles.title}>
        <SarvoText.body2 color={textSecondary} maxLines={2} style={styles.name}>
          {productTitle(card)}
        </SarvoText.body2>
        {chips.map(({ text, tone }) => (
          <SimpleChip
            key={text}
            theme={tones[tone]}
            label={capitalizeFirstLetter(L10nTiroSelfService[text].trim())}
            testID={partKeyOf(card, `Chip${capitalizeFirstLetter(text)}__`)}
          />
        ))}
      </View>
      <SarvoText.body2 testID="__headerRevolveNumber__">{`${label} ${number}`}</SarvoText.body2>
      {amount && (
        <View style={styles.figure}>
          <SarvoText.body2 color={textSecondary}>{L10nTiroSelfService[amount.label]}</SarvoText.body2>
          <SarvoText.subtitle2 color={amount.isPale ? textSecondary : textPrimary}>
            {formatMoney(amount.value, currency)}
          </SarvoText.subtitle2>
        </View>
      )}
      {instalments && <Instalments {...instalments} />}
    </View>
  );
}

/**
 * Drawn whenever the look has instalments, even with a total of 0, since the check above is on the
 * object and not on the count.
 */
function Instalments({ paid, total }: NonNullable<FinancialCardLook['instalments']>) {
  const { textSecondary, success } = useColorTheme();
  const { noInstalmentsScheduled, ofInstalmentsPaid } = L10nTiroSelfService;
  // With 3 of 12 paid, the text gets both numbers and the bar stands at 3 / 12 = 0.25. With a
  // total of 0 the text says that none are scheduled, and dividing by 1 instead keeps 0 / 0 from
  // giving NaN.
  const text = total === 0 ? noInstalmentsScheduled : ofInstalmentsPaid(paid, total);
  return (
    <View style={styles.figure}>
      <StatusGraph
        color={success}
        percent={paid / (total || 1)}
        lineHeight={8}
        flat={false}
        bottomLeft={<SarvoText.body2 color={textSecondary}>{text}</SarvoText.body2>}
      />
    </View>
  );
}

/**
 * The title row wraps, so several chips flow onto further lines and do not squeeze the name away.
 * The minimum height keeps a header without figures from shrinking below 64, with its lines
 * centred.
 */
const styles = StyleSheet.create({
  column: { flex: 1, minHeight: 64, justifyContent: 'center', gap: spacing.xs },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: spacing.s },
  // With less room than this, the chip goes below it.
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 80 },
  figure: { marginTop: spacing.s, gap: spacing.xs },
});
