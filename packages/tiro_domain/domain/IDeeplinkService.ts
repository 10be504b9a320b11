import { token } from 'sarvo_core';
import type { PendingActionType } from 'sarvo_shared_core';

/** Opens links for screens, and makes links to share. */
export interface IDeeplinkService {
  /** Opens a link as if it had come from outside. */
  pushDeeplink(link: string): void;
  /** Opens the app's own links as such, other pages in the web view. */
  deeplinkOrLaunch(link: string, linkTitle?: string): Promise<void>;
  /** Loads what a pending action opens, while the customer still reads it. */
  prepare(action: PendingActionType): Promise<void>;
  createDynamicLink(path: string): Promise<string>;
}
export const IDeeplinkService = token<IDeeplinkService>('IDeeplinkService');
