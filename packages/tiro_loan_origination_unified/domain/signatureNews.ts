import type { PushMessage } from 'sarvo_shared';

const news: Readonly<Record<string, 'over' | 'failed'>> = {
  ApplicationSignatureCompletedNotificationMessage: 'over',
  ApplicationCancelledNotificationMessage: 'over',
  SignFailedNotificationMessage: 'failed',
};

/** What a push message says about the signing of the contract. */
export function signatureNews({ data }: PushMessage): 'over' | 'failed' | undefined {
  if (data?.notificationType !== 'signatureDynamicFormNotification') return undefined;
  return news[String(data.payload?.flowStep)];
}
