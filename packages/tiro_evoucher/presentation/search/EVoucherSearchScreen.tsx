/*
 * Holds the search term and picks the body by it: the search history while the term is empty,
 * otherwise two tabs that look up vouchers and merchants for the same term. The search bar hands
 * over a term through onSearch and empties it through onClear. A term chosen from the history
 * comes back through searchAgain.
 */
import { useState } from 'react';
import { useL10n } from 'sarvo_l10n';
import { TextEditingController, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, SearchBar, TabbedPages } from 'sarvo_ui_components';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { FoundMerchants, FoundVouchers } from './Found.tsx';
import { SearchHistory } from './SearchHistory.tsx';

/** Finds vouchers and merchants. As long as nothing is typed, it offers what was searched for before. */
export function EVoucherSearchScreen() {
  const l10n = useL10n(L10nTiroEvoucher);
  const { backgroundGrey } = useColorTheme();
  const [field] = useState(() => new TextEditingController(''));
  const [text, setText] = useState('');
  // Sets both, as field is what the bar shows and text is what the body searches for. With setText
  // alone, the results would stand under a bar without their term.
  const searchAgain = (term: string) => {
    field.text = term;
    setText(term);
  };
  return (
    <SarvoScaffold
      testID="__evoucherSearch__"
      appBar={
        <SarvoAppBar
          title={l10n.tiroEvoucherSearch}
          searchBar={
            <SearchBar
              autoFocus
              controller={field}
              hintText={l10n.tiroEvoucherSearchHint}
              backgroundColor={backgroundGrey}
              onSearch={setText}
              onClear={() => setText('')}
            />
          }
        />
      }
      body={
        text === '' ? (
          <SearchHistory onChosen={searchAgain} />
        ) : (
          <TabbedPages
            pages={[
              { title: l10n.tiroEvoucherVoucher, content: <FoundVouchers text={text} /> },
              { title: l10n.tiroEvoucherMerchant, content: <FoundMerchants text={text} /> },
            ]}
          />
        )
      }
    />
  );
}
