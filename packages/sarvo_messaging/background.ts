import { getApps } from '@react-native-firebase/app';
import { getMessaging, setBackgroundMessageHandler } from '@react-native-firebase/messaging';
import { SarvoCore } from 'sarvo_core';
import { sasCollector } from 'sas_collector';
import { MessagingRepositoryToken } from './services.ts';

/**
 * Reports the messages that come while the app is not in front. The system may start the app for one alone, without
 * any screen: so this must be called as soon as the app's code runs, and `register` lets the packages register.
 */
export function hearInBackground(register: () => Promise<unknown>): void {
  if (getApps().length === 0) return;
  setBackgroundMessageHandler(getMessaging(), async ({ data = {} }) => {
    await sasCollector?.handleMobileMessage(data);
    if (typeof data.MSID !== 'string') return;
    await register();
    await SarvoCore.I.di.get(MessagingRepositoryToken).reportDelivery(data.MSID);
  });
}
