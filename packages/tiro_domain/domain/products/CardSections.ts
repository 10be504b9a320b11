import type { ComponentType } from 'react';
import { token } from 'sarvo_core';

/** Loads what the cards' package draws on the page of a card account: its cards, and the points that they have earned. */
export const CardSectionsToken =
  token<() => Promise<ComponentType<{ readonly contractNumber: string }>>>('CardSections');
