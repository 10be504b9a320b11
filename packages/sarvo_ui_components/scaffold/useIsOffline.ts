import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';
import { useEffect, useState } from 'react';

/** Whether the phone has no connection of any kind. */
export function useIsOffline(): boolean {
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => {
    let hasChanged = false;
    const show = ({ type }: NetworkState) => setIsOffline(type === NetworkStateType.NONE);
    const subscription = addNetworkStateListener((state) => {
      hasChanged = true;
      show(state);
    });
    getNetworkStateAsync().then(
      // A change that came meanwhile is newer than the answer.
      (state) => hasChanged || show(state),
      // A phone that can't tell is taken to have one.
      () => {},
    );
    return () => {
      hasChanged = true;
      subscription.remove();
    };
  }, []);
  return isOffline;
}
