/*
 * Lists menu entries that send a test campaign to tracking, open the GPS screen or show texts
 * about the device. Services are taken from SarvoCore.I inside the tap handlers, so building the
 * list at import needs none of them.
 */
import { SarvoCore } from 'sarvo_core';
import { type DevToolsItems, SharedScreens } from 'sarvo_shared';
import { EventTrackingService } from 'sarvo_shared_core';
import { hosts } from 'tiro_config';

const testCampaign =
  'deals?utm_source=partner&utm_medium=affiliate&utm_campaign=C001&utm_term=first&utm_content=test';

/**
 * The module with the texts is imported on a tap, not with the menu.
 */
const showDeviceText = async (what: 'cuid' | 'connectivity') => {
  const { showCuid, showConnectivity } = await import('./presentation/home/deviceTexts.ts');
  await (what === 'cuid' ? showCuid : showConnectivity)(SarvoCore.I);
};

/** Home's entries in the hidden menu for developers. */
export const homeDevTools: DevToolsItems['items'] = [
  {
    title: 'Generate campaign request',
    // Prefix and campaign are joined as they are, so the prefix has to bring any separator.
    onTap: () =>
      SarvoCore.I.di.get(EventTrackingService).trackCampaignFromUrl(hosts.dynamicLinkPrefix + testCampaign),
  },
  {
    title: 'GPS',
    onTap: () => void SarvoCore.I.navigator.pushTyped(SharedScreens.GpsScreen),
  },
  { title: 'Show CUID', onTap: () => void showDeviceText('cuid') },
  { title: 'Connectivity state', onTap: () => void showDeviceText('connectivity') },
];
