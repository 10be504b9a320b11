import { Cubit } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';

/** `system` follows the phone's own setting. */
type ThemeMode = 'light' | 'dark' | 'system';

/** How the app is drawn. Every start begins in light. */
export class ThemeModeCubit extends Cubit<ThemeMode> {
  readonly #logger: Logger;

  constructor(logger: Logger) {
    super('light');
    this.#logger = logger;
  }

  changeMode(mode: ThemeMode): void {
    this.#logger.d(`[ThemeModeCubit] - ThemeMode changed from ${this.state} to ${mode}`);
    this.emit(mode);
  }
}
export const ThemeModeCubitToken = token<ThemeModeCubit>('ThemeModeCubit');
