/*
 * Shows paged search results below a line that tells how many there are. FoundVouchers and
 * FoundMerchants differ in the repository call, the wording of the count and the row they draw,
 * and hand these as functions to the generic Found. There each page that arrives brings the total
 * along, which is stored with its term, while the result itself goes on to usePaged for PagedView
 * to draw.
 */
import type { Result } from 'neverthrow';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { LiveRegion, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { PagedView, usePaged } from 'sarvo_ui_components';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { drawMerchant, drawVoucher } from '../catalogue/VoucherRow.tsx';
import { EVoucherNoSearchResult } from '../deadEnds.tsx';
import { useVouchers } from '../useVouchers.ts';

interface Searched {
  /** What the customer searches for. */
  readonly text: string;
}

export function FoundVouchers({ text }: Searched) {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  return (
    <Found
      text={text}
      find={(page) => vouchers.retrieveVoucherProducts({ text }, page)}
      tell={(count) => l10n.tiroEvoucherVoucherFoundedFor(count, text)}
      draw={drawVoucher}
    />
  );
}

export function FoundMerchants({ text }: Searched) {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  return (
    <Found
      text={text}
      find={(page) => vouchers.retrieveMerchants(text, page)}
      tell={(count) => l10n.tiroEvoucherMerchantFoundedFor(count, text)}
      draw={drawMerchant}
    />
  );
}

interface FoundProps<T> extends Searched {
  readonly find: (
    page: number,
  ) => Promise<Result<{ readonly totalCount: number; readonly items: readonly T[] }, unknown>>;
  readonly tell: (count: string) => string;
  readonly draw: (item: T, index: number) => ReactElement;
}

function Found<T extends { readonly id: string }>({ text, find, tell, draw }: FoundProps<T>) {
  const { textSecondary } = useColorTheme();
  // Kept with the term it was counted for, since text can change while this component stays
  // mounted.
  const [counted, setCounted] = useState({ text: '', count: 0 });
  const list = usePaged(async (page) => {
    const found = await find(page);
    // A failed page leaves the last count as it is. The result is returned either way, so the list
    // learns of the failure too.
    if (found.isOk()) setCounted({ text, count: found.value.totalCount });
    return found;
  }, text);
  // A count of 0 gives no line, and neither does the count of another term. After 12 hits for
  // "tea", a change to "coffee" hides the 12 at once, and a line returns when a page for "coffee"
  // has been counted.
  const told = counted.text === text && counted.count > 0 ? tell(String(counted.count)) : undefined;
  return (
    <>
      <LiveRegion text={told}>
        {told && (
          <SarvoText.body2 color={textSecondary} style={styles.count}>
            {told}
          </SarvoText.body2>
        )}
      </LiveRegion>
      <View style={styles.list}>
        <PagedView
          list={list}
          renderItem={draw}
          screenName="evoucher_search"
          empty={<EVoucherNoSearchResult />}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  count: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
  list: { flex: 1 },
});
