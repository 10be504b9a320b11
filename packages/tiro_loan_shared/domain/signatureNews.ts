/*
 * Turns the push messages of the signature form into one of four short outcomes. Completion and
 * cancellation both count as "over", as neither leaves anything to sign.
 */
import type { PushMessage } from 'sarvo_shared';

const news = {
  ApplicationSignatureCompletedNotificationMessage: 'over',
  ApplicationCancelledNotificationMessage: 'over',
  SignFailedNotificationMessage: 'failed',
  DocumentPreparationSucceededNotificationMessage: 'documentsReady',
  DocumentPreparationFailedNotificationMessage: 'documentsFailed',
} as const;
type SignatureNews = (typeof news)[keyof typeof news];

/** What a push message says about the signing of the contract. */
export function signatureNews({ data }: PushMessage): SignatureNews | undefined {
  if (data?.notificationType !== 'signatureDynamicFormNotification') return undefined;
  // The step comes from outside and can be anything. A Map finds just the listed names, where a
  // plain object would also answer to inherited ones such as "constructor".
  return new Map<unknown, SignatureNews>(Object.entries(news)).get(data.payload?.flowStep);
}
