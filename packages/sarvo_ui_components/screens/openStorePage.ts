import { KubPlatform } from 'kub_platform';
import type { AppForceUpdateScreenArguments } from './AppForceUpdateScreenArguments.ts';

/** Opens the app's own page in the phone's store, or on the web where there is no store. */
export async function openStorePage({
  appStoreId,
  googlePlayId,
}: AppForceUpdateScreenArguments): Promise<void> {
  const [inStore, onWeb] =
    KubPlatform.os === 'ios'
      ? [`itms-apps://apps.apple.com/app/id${appStoreId}`, `https://apps.apple.com/app/id${appStoreId}`]
      : [
          `market://details?id=${googlePlayId}`,
          `https://play.google.com/store/apps/details?id=${googlePlayId}`,
        ];
  if (!(await KubPlatform.launchUrl(inStore))) await KubPlatform.launchUrl(onWeb);
}
