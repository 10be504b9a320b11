import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';

/** What the app's shell reads of a push message. */
export interface PushMessage {
  readonly id: string;
  /** It has nothing to show. */
  readonly isDataMessage: boolean;
  /** The customer tapped its notification. */
  readonly hasOpenedApp?: boolean | undefined;
  readonly title?: string | undefined;
  /** What the notification says below its title. */
  readonly text?: string | undefined;
  readonly imageUrl?: string | undefined;
  readonly data?:
    | {
        /** A `MessageType`: "messagingInboxMessage". */
        readonly notificationType?: string | undefined;
        readonly deeplink?: string | undefined;
        /** The back-end's own id of the message. */
        readonly msId?: string | undefined;
        readonly inboxItemId?: string | undefined;
        readonly orderState?: string | undefined;
        /** All that was sent. */
        readonly payload?: Readonly<Record<string, unknown>> | undefined;
      }
    | undefined;
}

/** The push messages, for the app's shell. Nothing is replayed, but the message that started the app waits for the shell. */
export interface IPushMessages {
  /** The tapped ones too. */
  readonly received: Observable<PushMessage>;
  /** Those whose notification the customer tapped. */
  readonly tapped: Observable<PushMessage>;
}
export const IPushMessages = token<IPushMessages>('IPushMessages');
