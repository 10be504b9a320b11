/*
 * Gives both FAQ searches the same frame: an app bar with a search field that takes the focus, and
 * the caller's content below. Typed text passes through useSearchPause before it reaches onSearch,
 * and the caller decides what to show for it. FoundFaqs then draws the results, or a picture with
 * a text when there are none.
 */
import type { ReactNode } from 'react';
import { useL10n } from 'sarvo_l10n';
import { useColorTheme } from 'sarvo_ui';
import { type ListMenuItem, MenuListView, SarvoAppBar, SarvoScaffold, SearchBar } from 'sarvo_ui_components';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { IconWithText } from '../shared/IconWithText.tsx';
import { useSearchPause } from '../shared/useSearchPause.ts';

interface FaqSearchPageProps {
  readonly children: ReactNode;
  /** Told of the empty text at once, and of others when the customer has stopped typing. */
  readonly onSearch: (text: string) => void;
  /**
   * Becomes part of the test IDs: "faqSearchScreen" gives "__faqSearchScreen__" and
   * "__faqSearchScreenSearchBar__".
   */
  readonly name: 'faqSearchScreen' | 'faqCategorySearchScreen';
}

/** A field to search in, above what was found. */
export function FaqSearchPage({ children, onSearch, name }: FaqSearchPageProps) {
  const { faqSearchHint } = useL10n(L10nTiroContent);
  const { backgroundGrey } = useColorTheme();
  // Spread over the SearchBar last, so what the hook returns wins over a prop of the same name set
  // before it.
  const search = useSearchPause(typingPause, onSearch);
  return (
    <SarvoScaffold
      testID={`__${name}__`}
      appBar={
        <SarvoAppBar
          title={faqSearchHint}
          searchBar={
            <SearchBar
              testID={`__${name}SearchBar__`}
              autoFocus
              hintText={faqSearchHint}
              backgroundColor={backgroundGrey}
              {...search}
            />
          }
        />
      }
      body={children}
    />
  );
}

/** Beyond the one of the search field. */
const typingPause = 1000;

/**
 * Takes an empty list to mean that nothing was found, so callers should render it after loading,
 * and not before a search has been made.
 */
export function FoundFaqs({ rows }: { readonly rows: readonly ListMenuItem[] }) {
  const { faqSearchEmpty } = useL10n(L10nTiroContent);
  if (rows.length === 0) return <IconWithText asset="assets/faq_search_empty.svg" text={faqSearchEmpty} />;
  return <MenuListView scrollable items={rows} />;
}
