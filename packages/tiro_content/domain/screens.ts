import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { TextDocument } from './TextDocument.ts';
import type { UserDocument } from './UserDocument.ts';

export interface FaqTopicArguments extends ScreenArguments {
  readonly subCategoryId: string;
  readonly title: string;
}

export interface FaqItemArguments extends ScreenArguments {
  readonly document: TextDocument;
}

export interface FaqCategorySearchArguments extends ScreenArguments {
  readonly topicId: string;
}

export interface PromotionsScreenArguments extends ScreenArguments {
  readonly promoId: string;
}

export interface DocumentDetailScreenArguments extends ScreenArguments {
  readonly document: UserDocument;
}

const screen = screensOf('TiroContent');

/** Screens that this package opens itself. */
export const ContentScreens = {
  FaqDetailScreen: screen<FaqItemArguments>('FaqDetailScreen'),
  FaqItemScreen: screen<FaqItemArguments>('FaqItemScreen'),
  FaqTopicScreen: screen<FaqTopicArguments>('FaqTopicScreen'),
  FaqSearchScreen: screen('FaqSearchScreen'),
  FaqCategorySearchScreen: screen<FaqCategorySearchArguments>('FaqCategorySearchScreen'),
  PromotionDetailScreen: screen<PromotionsScreenArguments>('PromotionDetailScreen'),
  GrievanceOfficerScreen: screen('GrievanceOfficerScreen'),
  DocumentDetailScreen: screen<DocumentDetailScreenArguments>('DocumentDetailScreen'),
  ObsoleteContactUsScreen: screen('ObsoleteContactUsScreen'),
} as const;
