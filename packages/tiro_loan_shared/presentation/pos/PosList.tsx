/*
 * Shows the shops of a `PosSelectionState` as one section of a scrolling list, above a footer
 * supplied by the caller. The wording header scrolls away, while the sort bar is the section's
 * header and therefore sticks. What stands in for shops, a spinner or a text, is drawn as the
 * section's footer. The component keeps no state of its own: taps, sorting and filtering go back
 * through the callbacks, and the next `state` brings the result.
 */
import { type ReactNode, useCallback } from 'react';
import { SectionList, type SectionListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoProgressIndicator, SarvoText, SectionDivider, spacing } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { PosSelectionState } from '../../application/pos/PosSelectionCubit.ts';
import { hasGeneralTexts } from '../../domain/pos/Appointment.ts';
import type { Pos } from '../../domain/pos/Pos.ts';
import type { PosSortType } from '../../domain/pos/sortPoses.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { PosHeader, type PosWording } from './PosHeader.tsx';
import { PosItem } from './PosItem.tsx';
import { PosSortBar } from './PosSortBar.tsx';

interface PosListProps {
  readonly state: PosSelectionState;
  readonly wording: PosWording;
  readonly footer: ReactNode;
  /** Stays the same function, or all shops are drawn anew. */
  readonly onSelect: (pos: Pos) => void;
  readonly onSort: (sortType: PosSortType) => void;
  /**
   * Handed on to the sort bar, which leaves its filter button out when this is undefined.
   */
  readonly onFilter?: (() => void) | undefined;
}

/** The shops to choose from, under a bar that stays while they scroll. */
export function PosList({ state, wording, footer, onSelect, onSort, onFilter }: PosListProps) {
  const { posList, selectedPos, sortType, address, isLocated, isLoadingPoses } = state;
  const l10n = useL10n(L10nTiroLoanShared);
  // Rows are compared by shop code, so a selected shop is still marked when the list holds another
  // object for it.
  const selectedCode = selectedPos?.shopCode;
  // Moving the choice from one shop to another changes `isSelected` for two rows. The memo in
  // `PosItem` lets the others skip drawing, as long as `onSelect` and the shop objects stay the
  // same.
  const renderPos = useCallback(
    ({ item }: SectionListRenderItemInfo<Pos>) => (
      <PosItem pos={item} isSelected={item.shopCode === selectedCode} onSelect={onSelect} />
    ),
    [selectedCode, onSelect],
  );
  // Drawn when `shown` is empty. Loading comes first; after that `isLocated === false` asks for an
  // area, while true and undefined both say that there are no shops.
  const stand = isLoadingPoses ? (
    <SarvoProgressIndicator width={24} height={24} strokeWidth={2} />
  ) : (
    // Without a position or an area, nothing has been looked for.
    <SarvoText.body1 textAlign="center">
      {isLocated === false ? l10n.filterSubtitle : l10n.noStores}
    </SarvoText.body1>
  );
  // Shops from an earlier search are hidden while new ones load, so the spinner takes their place.
  // The section itself remains, and with it the sort bar.
  const shown = isLoadingPoses ? [] : posList;
  return (
    <StickyFooterShadow
      list={
        <SectionList
          tabIndex={0}
          sections={[{ data: shown }]}
          keyExtractor={({ shopCode }) => shopCode}
          renderItem={renderPos}
          stickySectionHeadersEnabled
          ListHeaderComponent={
            <>
              <PosHeader {...wording} />
              <SectionDivider />
            </>
          }
          renderSectionHeader={() => (
            <PosSortBar
              label={hasGeneralTexts(wording) ? l10n.sortBy : l10n.cir17SortBy}
              sortType={sortType}
              hasDistances={isLocated === true}
              onSort={onSort}
              isFiltered={address !== undefined}
              onFilter={onFilter}
            />
          )}
          renderSectionFooter={() => (shown.length === 0 ? <View style={styles.stand}>{stand}</View> : null)}
        />
      }
      footer={footer}
    />
  );
}

const styles = StyleSheet.create({ stand: { alignItems: 'center', padding: spacing.l } });
