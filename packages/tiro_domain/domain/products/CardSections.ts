import type { ComponentType } from 'react';
import { token } from 'sarvo_core';

/** What the cards' package draws on the page of a card account: its cards, and the points that they have earned. */
export const CardSectionsToken = token<ComponentType<{ readonly contractNumber: string }>>('CardSections');
