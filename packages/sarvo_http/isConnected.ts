import { getNetworkStateAsync, NetworkStateType } from 'expo-network';

/** Whether the device has a connection of any kind. Where it can't tell, it has one. */
export async function isConnected(): Promise<boolean> {
  const state = await getNetworkStateAsync().catch(() => undefined);
  return state?.type !== NetworkStateType.NONE;
}
