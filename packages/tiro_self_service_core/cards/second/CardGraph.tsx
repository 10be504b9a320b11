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
}

/** How much of the limit is left, or how many instalments are paid. */
export function CardGraph({ look: { limit, instalments }, currency }: CardGraphProps) {
  if (limit) {
    const texts = [
      { text: L10nTiroSelfService[limit.label], isStrong: false },
      { text: formatMoney(limit.free, currency), isStrong: true },
    ];
    return <Graph share={limit.share} texts={texts} />;
  }
  if (instalments) {
    const { paid, total, isOver } = instalments;
    const { allInstallments, paid: paidWord, installmentOf, installmentsPaid } = L10nTiroSelfService;
    const texts = isOver
      ? [
          { text: allInstallments, isStrong: false },
          { text: paidWord.toLowerCase(), isStrong: true },
        ]
      : [
          { text: installmentOf(paid, total), isStrong: true },
          { text: installmentsPaid.toLowerCase(), isStrong: false },
        ];
    return <Graph share={paid / (total || 1)} texts={texts} />;
  }
  return null;
}

function Graph({ share, texts }: { readonly share: number; readonly texts: readonly GraphText[] }) {
  const { success, textSecondary } = useColorTheme();
  return (
    <StatusGraph
      color={success}
      percent={share}
      lineHeight={8}
      flat
      label={texts.map(({ text }) => text).join(' ')}
      bottomLeft={
        <SarvoText.body2 color={textSecondary}>
          {texts.map(({ text, isStrong }, index) => {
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
