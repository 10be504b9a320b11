/*
 * Supplies the choices that make the shared home Vietnam's: the menu and assistant entries, the
 * quick actions and the blog categories.
 */
import { vietnamBlogCategories } from 'tiro_config';
import type { TiroHomeSettings } from 'tiro_home_core';

/** Home in Vietnam. */
export const tiroHomeSettingsVn: TiroHomeSettings = {
  accountMenuItems: ['retrieveMyAccount', 'warningZone'],
  assistantIconItems: ['chatbot'],
  assistantChipItems: ['repayment', 'contact', 'warningZone', 'loanRegistration'],
  // Imported on demand, so these settings don't pull in the quick actions and their tracking.
  loadActionBeltItemsBuilder: async () => (await import('./buildActionBeltItems.ts')).buildActionBeltItems,
  promotionsBlogCategoryId: vietnamBlogCategories.promotions,
  financialLiteracyCategoryId: vietnamBlogCategories.financialLiteracy,
  warningZoneBlogCategoryId: vietnamBlogCategories.warningZone,
};
