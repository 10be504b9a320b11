import { View } from 'react-native';
import { ActionBelt, type IActionBeltItem, spacing } from 'sarvo_ui';

/** The shortcuts of a product's page, each a `beltItem`. Those in a row take room around them, a menu does not. */
export const ProductBelt = ({ items }: { readonly items: readonly IActionBeltItem[] }) => (
  <View style={{ paddingVertical: items.length > 2 ? spacing.m : 0 }}>
    <ActionBelt items={items} minItemWidth={80} fixedWidthItems />
  </View>
);
