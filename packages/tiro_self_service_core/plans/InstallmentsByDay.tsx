/*
 * Lists instalments of any product by day. The caller's `describe` turns an instalment into the
 * texts, chip and details of a row, so this list needs to know nothing of it but its date.
 * Instalments without a date are left out first, as the day dividers need one.
 */
import type { ReactNode } from 'react';
import { useL10n } from 'sarvo_l10n';
import type { DateTime } from 'sarvo_shared_core';
import { DayDivider, GrowingList, ListItemRowExpandable } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { StatusLook } from '../page/statusLooks.ts';
import { NothingYet } from '../statements/NothingYet.tsx';

interface InstallmentRow {
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly value: string;
  /** The value is no longer due. */
  readonly strikeThrough?: boolean;
  /**
   * Without it the row gets neither chip text nor chip theme.
   */
  readonly look?: StatusLook | undefined;
  /** What it is made of. */
  readonly content: ReactNode;
}

interface InstallmentsByDayProps<T> {
  readonly installments: readonly T[];
  readonly describe: (installment: T) => InstallmentRow;
  /**
   * Hears of each row's toggling, but is not told which row it was.
   */
  readonly onToggle: (isExpanded: boolean) => void;
}

interface Installment {
  readonly date?: DateTime | undefined;
}

/** Instalments under the days on which they are due; each opens to show what it is made of. */
export function InstallmentsByDay<T extends Installment>({
  installments,
  describe,
  onToggle,
}: InstallmentsByDayProps<T>) {
  const l10n = useL10n(L10nTiroSelfService);
  const dated = installments.filter(isDated);
  // Looks at the dated ones, so a list in which no instalment has a date also counts as empty.
  if (dated.length === 0) return <NothingYet title={l10n.noTransactions} />;
  return (
    <GrowingList
      items={dated}
      keyOf={(_, index) => String(index)}
      renderItem={(installment, _index, previous) => {
        // What remains in `texts` is spread onto the row as props, so a field added to
        // `InstallmentRow` must be one the row knows, or be taken out here.
        const { look, content, ...texts } = describe(installment);
        return (
          <>
            <DayDivider date={installment.date} previous={previous?.date} />
            <ListItemRowExpandable
              {...texts}
              chipText={look && l10n[look.text]}
              chipTheme={look?.theme}
              expandedContent={content}
              onToggle={onToggle}
            />
          </>
        );
      }}
    />
  );
}

/**
 * As a type guard it lets the compiler treat `date` as present in the filtered list.
 */
const isDated = <T extends Installment>(installment: T): installment is T & { readonly date: DateTime } =>
  installment.date !== undefined;
