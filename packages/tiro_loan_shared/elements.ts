import { CodeListItem } from './domain/elements/CodeListItem.ts';
import { LocalizedText, LocalizedTextItem } from './domain/elements/LocalizedText.ts';
import type { LoanElement } from './domain/LoanElements.ts';

export const sharedElements: readonly LoanElement[] = [CodeListItem, LocalizedText, LocalizedTextItem];
