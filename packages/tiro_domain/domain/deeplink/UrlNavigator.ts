/*
 * Opens an address by handing it to the deeplink service, which tells the app's own links from web
 * pages. The caller gets control back before the opening has finished.
 */
import { token } from 'sarvo_core';
import type { IDeeplinkService } from './IDeeplinkService.ts';

/** Opens any address the way the app opens links. */
export interface IUrlNavigator {
  navigate(url: string): void;
}
export const IUrlNavigator = token<IUrlNavigator>('IUrlNavigator');

export class UrlNavigator implements IUrlNavigator {
  readonly #deeplinkService: IDeeplinkService;

  constructor(deeplinkService: IDeeplinkService) {
    this.#deeplinkService = deeplinkService;
  }

  navigate(url: string): void {
    void this.#deeplinkService.deeplinkOrLaunch(url);
  }
}
