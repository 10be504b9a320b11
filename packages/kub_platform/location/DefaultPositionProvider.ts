/*
 * Keeps one fixed point, given at construction, as the fallback position.
 */
import type { IDefaultPositionProvider } from './ILocationService.ts';
import { type Position, positionAt } from './Position.ts';

export class DefaultPositionProvider implements IDefaultPositionProvider {
  readonly #latitude: number;
  readonly #longitude: number;

  /** The market's point. */
  constructor(latitude: number, longitude: number) {
    this.#latitude = latitude;
    this.#longitude = longitude;
  }

  getDefaultPosition(): Position {
    // Built anew on each call, so its timestamp is the time of asking.
    return positionAt(this.#latitude, this.#longitude);
  }
}
