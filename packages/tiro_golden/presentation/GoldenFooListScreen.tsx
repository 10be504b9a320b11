/*
 * Lists the records page by page, and opens the view screen when a row is tapped. Pages come from
 * the repository's `getFoos`, and the list is read again after the visit.
 */
import { useCallback } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import { ListItemRow } from 'sarvo_ui';
import { EmptyStateRow, PagedView, SarvoAppBar, SarvoScaffold, usePaged } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import type { GoldenFoo } from '../domain/GoldenFoo.ts';
import { goldenFooRepository } from '../infrastructure/goldenFooRepository.ts';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';

export function GoldenFooListScreen() {
  const { di, navigator } = useSarvoCore();
  const { goldenFooListScreenTitle } = useL10n(L10nTiroGolden);
  // `getFoos` does not use `this`, so it can be handed over without its repository.
  const list = usePaged(goldenFooRepository(di).getFoos);

  // Stays the same function until the navigator or the list changes, so rows need not be drawn
  // anew for its sake. Both are used inside `open` and have to stay among the dependencies.
  const drawRow = useCallback(
    ({ id, phoneNumber = '', dateTime, amount }: GoldenFoo) => {
      const open = async () => {
        await navigator.pushTyped(Screens.GoldenFooViewScreen, { arguments: { id } });
        // It may have been changed there.
        await list.refresh();
      };
      return (
        <ListItemRow
          title={phoneNumber}
          subtitle={dateTime && mediumDate(dateTime)}
          value={amount && CurrencyFormatter.formatCurrency(amount)}
          showArrow
          onTap={() => void open()}
        />
      );
    },
    [navigator, list],
  );
  return (
    <SarvoScaffold
      testID="__goldenFooListScreen__"
      appBar={<SarvoAppBar title={goldenFooListScreenTitle} />}
      body={
        <PagedView
          list={list}
          renderItem={drawRow}
          empty={<EmptyStateRow />}
          screenName="golden_foo_list_screen"
        />
      }
    />
  );
}
