/*
 * Draws the bar of a second-generation card with a line of text under it, either for the limit
 * that is left or for the instalments paid. CardGraph picks the case and prepares share and texts,
 * and Graph draws them the same way for both. A look with neither draws nothing.
 */
import { SarvoText, StatusGraph, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../page/formatFact.ts';
import type { ProductCardLook } from './ProductCardLook.ts';

interface GraphText {
  readonly text: string;
  readonly isStrong: boolean;
}

interface CardGraphProps {
  readonly look: ProductCardLook;
  readonly currency: string;
  readonly testID: string;
}

/** How much of the limit is left, or how many instalments are paid. */
export function CardGraph({ look: { limit, instalments }, currency, testID }: CardGraphProps) {
  // The limit is checked first, so a look that has both never shows its instalments.
  if (limit) {
    const texts = [
      { text: L10nTiroSelfService[limit.label], isStrong: false },
      { text: formatMoney(limit.free, currency), isStrong: true },
    ];
    return <Graph share={limit.share} {...{ texts, testID }} />;
  }
  if (instalments) {
    const { paid, total, isOver } = instalments;
    const { allInstallments, paid: paidWord, installmentOf, installmentsPaid } = L10nTiroSelfService;
    // Strong type marks the part that carries the news, which comes second when all is paid and
    // first while instalments are still open.
    const texts = isOver
      ? [
          { text: allInstallments, isStrong: false },
          { text: paidWord.toLowerCase(), isStrong: true },
        ]
      : [
          { text: installmentOf(paid, total), isStrong: true },
          { text: installmentsPaid.toLowerCase(), isStrong: false },
        ];
    // The fallback to 1 avoids dividing zero by zero: 0 of 0 gives a share of 0, and 3 of 12 gives
    // 0.25.
    return <Graph share={paid / (total || 1)} {...{ texts, testID }} />;
  }
  return null;
}

interface GraphProps extends Pick<CardGraphProps, 'testID'> {
  readonly share: number;
  readonly texts: readonly GraphText[];
}

function Graph({ share, texts, testID }: GraphProps) {
  const { success, textSecondary } = useColorTheme();
  return (
    <StatusGraph
      color={success}
      percent={share}
      lineHeight={8}
      flat
      testID={testID}
      bottomLeft={
        <SarvoText.body2 color={textSecondary}>
          {texts.map(({ text, isStrong }, index) => {
            // The pieces are nested in one text so they run on as a single line, hence the space
            // put before the second. Their text is also their key, so the two must differ.
            const Style = isStrong ? SarvoText.body3 : SarvoText.body2;
            return (
              <Style key={text} color={textSecondary}>
                {index > 0 ? ` ${text}` : text}
              </Style>
            );
          })}
        </SarvoText.body2>
      }
    />
  );
}
