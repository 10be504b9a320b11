/*
 * Centres a HoppingMascot of size 160 in a fixed box of 200 by 200.
 */
import { View } from 'react-native';
import { HoppingMascot } from 'sarvo_ui';

/** The app's figure hops, large. */
export function LoadingVelmora() {
  return (
    <View style={{ width: 200, height: 200, alignItems: 'center', justifyContent: 'center' }}>
      <HoppingMascot size={160} />
    </View>
  );
}
