import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { PendingActionType } from 'sarvo_shared_core';
import type { DeeplinkModel } from './DeeplinkModel.ts';

/** Collects the links that reach the app, opens links for screens, and makes links to share. */
export interface IDeeplinkService {
  init(): Promise<void>;
  /** Nothing is replayed. */
  readonly onDeeplink: Observable<DeeplinkModel>;
  readonly onError: Observable<string | undefined>;
  pushDeeplink(deeplink: DeeplinkModel): void;
  /** Opens the app's own links as such, other pages in the web view. */
  deeplinkOrLaunch(link: string, linkTitle?: string): Promise<void>;
  /** Loads what a pending action opens, while the customer still reads it. */
  prepare(action: PendingActionType): Promise<void>;
  createDeeplink(path: string): string;
  createDynamicLink(path: string): Promise<string>;
}
export const IDeeplinkService = token<IDeeplinkService>('IDeeplinkService');
