/*
 * Reads the names of open pages from the navigator's live stack at each call, and keeps one fact
 * of its own: that a pop was reported.
 */
import { type NavigatorObserver, type SarvoNavigator, token } from 'sarvo_core';

/** Knows the open pages by name, and whether one was ever closed. */
export class NavigationHistory implements NavigatorObserver {
  readonly #navigator: SarvoNavigator;
  #hasPopped = false;

  constructor(navigator: SarvoNavigator) {
    this.#navigator = navigator;
  }

  get names(): readonly string[] {
    return this.#navigator.stack.entries.filter(({ isPage }) => isPage).map(({ content }) => content.name);
  }

  get top(): string | undefined {
    return this.names.at(-1);
  }

  get hasPopped(): boolean {
    return this.#hasPopped;
  }

  /**
   * Nothing sets this back, so it holds for the life of the object.
   */
  didPop(): void {
    this.#hasPopped = true;
  }
}
export const NavigationHistoryToken = token<NavigationHistory>('NavigationHistory');
