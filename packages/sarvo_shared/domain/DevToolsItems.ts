import { token } from 'sarvo_core';
import type { ListMenuItem } from 'sarvo_ui_components';

/** The entries that packages add to the hidden menu for developers. */
export class DevToolsItems {
  readonly #items: ListMenuItem[] = [];

  get items(): readonly ListMenuItem[] {
    return this.#items;
  }

  appendAll(items: readonly ListMenuItem[]): void {
    this.#items.push(...items);
  }
}
export const DevToolsItemsToken = token<DevToolsItems>('DevToolsItems');
