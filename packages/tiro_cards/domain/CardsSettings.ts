/*
 * Makes the token that stands for the cards' settings, typed accordingly.
 */
import { token } from 'sarvo_core';
import type { CardsSettings } from 'tiro_config';

export const CardsSettingsToken = token<CardsSettings>('CardsSettings');
