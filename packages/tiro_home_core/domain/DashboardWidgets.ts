import type { ComponentType } from 'react';
import { token } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';

type LoadWidget = () => Promise<ComponentType>;

/**
 * The blocks that the home dashboard can show, by the identifier that the back-end sends for each.
 * Packages add theirs when they register:
 * `locator.get(DashboardWidgetsToken).add('ddac9c8e-…', async () => (await import('./Block.tsx')).Block)`.
 * A block finds its data by itself, ends with its own space below, and draws nothing when it has nothing to show.
 */
export class DashboardWidgets {
  readonly #loaders = new Map<string, LoadWidget>();
  readonly #loaded = new Map<string, Promise<ComponentType | undefined>>();

  add(id: string, load: LoadWidget): void {
    this.#loaders.set(id, load);
  }

  /** Loads each block once. Unknown identifiers, and blocks that can't be loaded now, have none. */
  load(id: string): Promise<ComponentType | undefined> {
    const loaded = this.#loaded.get(id) ?? this.#load(id);
    this.#loaded.set(id, loaded);
    return loaded;
  }

  async #load(id: string): Promise<ComponentType | undefined> {
    try {
      const Block = await this.#loaders.get(id)?.();
      // Its texts come with it.
      await Messages.ready();
      return Block;
    } catch {
      this.#loaded.delete(id);
      return undefined;
    }
  }
}
export const DashboardWidgetsToken = token<DashboardWidgets>('DashboardWidgets');
