/*
 * Shows a device or session detail in a notice with an OK button: the CUID from the stored tokens,
 * or the current network type.
 */
import { getNetworkStateAsync } from 'expo-network';
import { getCuid, ITokenManager } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';

export async function showCuid({ di, navigator }: SarvoCore): Promise<void> {
  const tokens = await di.get(ITokenManager).getTokens();
  const cuid = tokens ? getCuid(tokens) : undefined;
  // Both outcomes become text, so a CUID that cannot be read shows its reason. Only missing tokens
  // leave this undefined and lead to the fallback below.
  const text = cuid?.match(
    (id) => `CUID: ${id}`,
    (reason) => reason,
  );
  await show(navigator, text ?? 'tokens retrieval failed');
}

export async function showConnectivity({ navigator }: SarvoCore): Promise<void> {
  const { type } = await getNetworkStateAsync();
  await show(navigator, String(type));
}

const show = (navigator: SarvoCore['navigator'], title: string) =>
  showNotice(navigator, { title, button: 'OK' });
