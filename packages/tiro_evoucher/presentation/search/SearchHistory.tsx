/*
 * Loads the remembered search terms and lists them, each with a button that deletes it, under a
 * heading that can clear them all. A tap on a term hands it to the caller and changes nothing
 * here. Both ways of deleting run through remove, which loads the list again after a success and
 * shows the network dialog after a failure. Without terms, a placeholder takes the place of the
 * list.
 */
import type { Result } from 'neverthrow';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  HeadingButton,
  ListItemRow,
  SarvoIconButton,
  SectionHeading,
  showNetworkIssueDialog,
  spacing,
  useControlNames,
} from 'sarvo_ui';
import { LoadedView, Placeholder, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { drawn } from '../pictures.ts';
import { useVouchers } from '../useVouchers.ts';

interface SearchHistoryProps {
  /**
   * Gets the wording of the term. Its id serves here as the row's key and for deleting.
   */
  readonly onChosen: (term: string) => void;
}

/** What the customer has searched for. The back-end remembers it until they clear it. */
export function SearchHistory({ onChosen }: SearchHistoryProps) {
  const l10n = useL10n(L10nTiroEvoucher);
  const names = useControlNames();
  const navigator = useNavigator();
  const vouchers = useVouchers();
  const history = useLoaded(() => vouchers.getSearchHistoryTerms());
  // Rows are not taken out locally: one disappears when the refreshed list comes without it. The
  // dialog gets a callback that runs remove with the same request, so a second attempt is handled
  // like the first, with another dialog if it fails too.
  const remove = async (request: () => Promise<Result<void, unknown>>) => {
    const answer = await request();
    if (answer.isOk()) history.refresh();
    else void showNetworkIssueDialog(navigator, () => void remove(request));
  };
  return (
    <LoadedView content={history} screenName="evoucher_search">
      {(terms) =>
        terms.length === 0 ? (
          <View style={styles.none}>
            <Placeholder image={drawn('noResults', 96)} text={l10n.tiroEvoucherNoRecentSearchTitle} />
          </View>
        ) : (
          <StickyFooterShadow
            content={
              <>
                <SectionHeading
                  title={l10n.tiroEvoucherSearchHistory}
                  button={
                    <HeadingButton
                      text={l10n.tiroEvoucherClearAll}
                      onPressed={() => void remove(vouchers.deleteUserHistory)}
                    />
                  }
                />
                {terms.map(({ id, term }) => (
                  <View key={id} style={styles.row}>
                    <View style={styles.term}>
                      <ListItemRow title={term} showArrow={false} onTap={() => onChosen(term)} />
                    </View>
                    <SarvoIconButton
                      icon="close_outline"
                      label={`${names.clear}: ${term}`}
                      onPressed={() => void remove(() => vouchers.deleteHistoryById(id))}
                    />
                  </View>
                ))}
              </>
            }
          />
        )
      }
    </LoadedView>
  );
}

const styles = StyleSheet.create({
  none: { padding: spacing.xl },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing.s },
  term: { flex: 1 },
});
