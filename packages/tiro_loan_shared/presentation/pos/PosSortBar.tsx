/*
 * Shows the current order of the shops and lets the customer change it in a bottom sheet, with a
 * filter button beside it where the caller offers one. The bar holds no state: `choose` waits for
 * the sheet and passes the answer to `onSort`, and the new order comes back as `sortType`. The
 * sheet and the bar take their texts from the same table, so they name an order alike.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoIcon, SarvoText, showSarvoBottomSheet, spacing, TertiaryButton, useColorTheme } from 'sarvo_ui';
import { RadioButtonListTile } from 'sarvo_ui_components';
import type { PosSortType } from '../../domain/pos/sortPoses.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/**
 * From sort type to the key of its text. The bar looks up the current `sortType` here, so a
 * further type needs an entry, and one in `sortTypes` to be offered.
 */
const sortTexts = { nearest: 'nearest', nameAz: 'aZ', nameZa: 'zA' } as const;
/**
 * The order in which the sheet lists them.
 */
const sortTypes = ['nearest', 'nameAz', 'nameZa'] as const;

interface PosSortBarProps {
  /** "Sort by" */
  readonly label: string;
  readonly sortType: PosSortType;
  /**
   * False takes "nearest" out of the sheet, which leaves the two orders by name.
   */
  readonly hasDistances: boolean;
  readonly onSort: (sortType: PosSortType) => void;
  /**
   * Changes just the icon of the filter button, solid for a filter in use.
   */
  readonly isFiltered: boolean;
  /** Without it, there is no filter. */
  readonly onFilter?: (() => void) | undefined;
}

export function PosSortBar(props: PosSortBarProps) {
  const { label, sortType, hasDistances, onSort, isFiltered, onFilter } = props;
  const l10n = useL10n(L10nTiroLoanShared);
  const { white } = useColorTheme();
  const navigator = useNavigator();
  // The sheet closes with the tapped type, and one tap is enough, as there is no button to
  // confirm.
  const choose = async () => {
    const chosen = await showSarvoBottomSheet<PosSortType>(
      navigator,
      ({ close }) => (
        <View style={styles.sheet}>
          <SarvoText.subtitle1 role="heading" aria-level={2} style={styles.title}>
            {label}
          </SarvoText.subtitle1>
          {sortTypes
            .filter((it) => hasDistances || it !== 'nearest')
            .map((it) => (
              <RadioButtonListTile
                key={it}
                value={it}
                groupValue={sortType}
                title={l10n[sortTexts[it]]}
                onChanged={() => close(it)}
              />
            ))}
        </View>
      ),
      { label },
    );
    // Closed without a choice, the sheet leaves the order as it was.
    if (chosen) onSort(chosen);
  };
  // The bar needs a background of its own: it sticks to the top of the list, and the rows would
  // show through it while they scroll beneath.
  return (
    <View style={[styles.bar, { backgroundColor: white }]}>
      <Pressable role="button" onPress={() => void choose()} style={styles.sort} testID="__posSort__">
        <SarvoText.body2 style={styles.shrinks}>{`${label}: ${l10n[sortTexts[sortType]]}`}</SarvoText.body2>
        <SarvoIcon name="chevron_down_outline" size={16} />
      </Pressable>
      {onFilter && (
        <TertiaryButton
          text={l10n.filter}
          icon={isFiltered ? 'filter_solid' : 'filter_outline'}
          onPressed={onFilter}
          testID="__posFilter__"
        />
      )}
    </View>
  );
}

/**
 * `sort` fills the height of the bar to give a large area to tap. It and its text may shrink, so a
 * long label gives way to the filter button and doesn't push it out.
 */
const styles = StyleSheet.create({
  bar: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  shrinks: { flexShrink: 1 },
  sort: {
    flexShrink: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
  sheet: { minHeight: 256, paddingBottom: spacing.m },
  title: { padding: spacing.m },
});
