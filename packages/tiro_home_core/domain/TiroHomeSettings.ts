import { token } from 'sarvo_core';
import type { ActionBeltItemsBuilder } from './ActionBeltItemConfig.ts';

/** Rows of the account menu that not every market has. */
export type AccountMenuItem = 'retrieveMyAccount' | 'warningZone' | 'iPrice' | 'promo';

export type AssistantChipItem = 'contact' | 'warningZone' | 'repayment' | 'loanRegistration';
export type AssistantIconItem = 'myCoupons' | 'offers' | 'payEmi' | 'chatbot';

/** What home is like in one market. */
export interface TiroHomeSettings {
  readonly accountMenuItems: readonly AccountMenuItem[];
  /** In the order in which the assistant shows them. */
  readonly assistantIconItems: readonly AssistantIconItem[];
  readonly assistantChipItems: readonly AssistantChipItem[];
  /** Loads with the first dashboard. */
  readonly loadActionBeltItemsBuilder: () => Promise<ActionBeltItemsBuilder>;
  /** Categories of the blog. */
  readonly promotionsBlogCategoryId: string;
  readonly financialLiteracyCategoryId: string;
  readonly warningZoneBlogCategoryId: string;
}
export const TiroHomeSettings = token<TiroHomeSettings>('TiroHomeSettings');
