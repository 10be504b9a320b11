import { BackHandler } from 'react-native';
import type { SarvoNavigator } from './SarvoNavigator.ts';

/** Lets the phone's own Back close the top entry; on the first screen it leaves the app. */
export function followPlatformBack(navigator: SarvoNavigator): () => void {
  const onBack = () => {
    const { stack } = navigator;
    const { top } = stack;
    // A screen that refuses to leave has answered by itself.
    return top !== undefined && (!top.mayLeave() || stack.pop(top));
  };
  const back = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => back.remove();
}
