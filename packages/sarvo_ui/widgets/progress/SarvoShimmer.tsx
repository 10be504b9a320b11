import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ShimmerMask } from './ShimmerMask';

interface SarvoShimmerProps {
  /** Draws the child as a shimmering shape. The child keeps its state meanwhile. */
  readonly isLoading: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
  readonly children: ReactNode;
}

export function SarvoShimmer({ isLoading, style, testID, children }: SarvoShimmerProps) {
  return (
    <View aria-busy={isLoading} style={style} testID={testID}>
      <ShimmerMask isActive={isLoading}>{children}</ShimmerMask>
    </View>
  );
}
