import { View } from 'react-native';
import { ListDivider, SarvoText, spacing } from 'sarvo_ui';

/** Stands for the rows of an empty list. */
export function EmptyStateRow() {
  return (
    <View>
      <ListDivider />
      <SarvoText.header4 textAlign="center" style={{ padding: spacing.xl }}>
        No data
      </SarvoText.header4>
      <ListDivider />
    </View>
  );
}
