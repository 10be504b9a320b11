/*
 * Draws the localized noData text, centred and padded, between two dividers, so that an empty list
 * still has a line above and below.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { ListDivider, SarvoText, spacing } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

/** Stands for the rows of an empty list. */
export function EmptyStateRow() {
  const { noData } = useL10n(L10nSarvoUiComponents);
  return (
    <View>
      <ListDivider />
      <SarvoText.header4 textAlign="center" style={{ padding: spacing.xl }}>
        {noData}
      </SarvoText.header4>
      <ListDivider />
    </View>
  );
}
