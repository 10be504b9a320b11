import type { ComponentType } from 'react';
import type { SarvoCore, ScreenType, ServiceLocator } from 'sarvo_core';
import type { FeatureFlagKey } from 'sarvo_shared_core';
import type { Color, Motif } from 'sarvo_ui';
import type { ContractDetailRouteArgs } from 'tiro_domain';
import type { TiroTrackingService, Tracking } from 'tiro_tracking';
import type {
  CardAction,
  CardContext,
  CardGeneration,
  CardPart,
  SelfServiceText,
} from '../cards/CardLook.ts';
import type { FinancialCardLook } from '../cards/first/FinancialCardLook.ts';
import type { ProductCardLook } from '../cards/second/ProductCardLook.ts';
import type {
  BillRouteArgs,
  ContractsDetailRouteArgs,
  CreditCardTransactionHistoryRouteArguments,
  StatementRouteArgs,
} from '../domain/screens.ts';
import type { CardRule } from '../overview/toCards.ts';
import type { ProductEvent } from '../tracking/productEvents.ts';
import type { ContractOf, Product } from './FinancialCardState.ts';
import type { SomeCalls } from './ProductCalls.ts';

/** What a kind of product has, whatever the contract. What is left out, it does not have. */
export interface ProductFeatures extends CardRule {
  readonly picture: Motif;
  readonly analytics: ProductAnalytics;
  /** Opens its own screen, from a card of either generation. Cards of a product without one are only read. */
  readonly open?: (core: SarvoCore, contractNumber: string, generation: CardGeneration) => void;
  readonly introduction?: ProductIntroduction;
  /** What links to a contract open. */
  readonly links?: ProductLinks;

  /** What the back-end can be asked. It loads with the first screen that asks. */
  readonly calls: (locator: ServiceLocator) => Promise<SomeCalls>;
  readonly documents?: ProductDocuments;
  readonly statements?: {
    readonly document: ScreenType<StatementRouteArgs, void>;
    /** These name the screens in analytics, as those of the documents do. */
    readonly listName: string;
    readonly documentName: string;
  };
  readonly bills?: {
    readonly detail: ScreenType<BillRouteArgs, void>;
    readonly document: ScreenType<BillRouteArgs, void>;
    readonly listName: string;
    readonly detailName: string;
    readonly documentName: string;
  };
  /** For customers who have neither yet. */
  readonly noStatements?: SelfServiceText;
  /** Names the amount due where only a part of what is owed must be paid. */
  readonly dueLabel?: SelfServiceText;
}

export interface ProductDocuments {
  readonly detail: ScreenType<ContractsDetailRouteArgs, void>;
  /** These name the screens in analytics. */
  readonly listName: string;
  readonly detailName: string;
  /** What analytics hear of who opens them, where that is not all: that they are on screen, or nothing. */
  readonly tells?: 'views' | 'nothing';
  /** In place of the event that the lists of most products send as they open. */
  readonly listEvent?: ProductEvent;
  readonly events?: DocumentEvents;
  /** Fills the app bars, which are white without it. */
  readonly barColor?: Color;
}

/** What analytics hear of the documents of India's products besides. */
interface DocumentEvents {
  /** The category of what is done with one in the list. */
  readonly used: string;
  /** Category and label of one on screen. */
  readonly shown: readonly [category: string, label: string];
  readonly leftList: string;
  readonly leftDocument: string;
  /** The same of one that was saved from the list. */
  readonly saved?: readonly [category: string, label: string];
}

/** All that the screens of every product ask of one kind of product. */
export interface ProductRecord<P extends Product> extends ProductFeatures {
  readonly title: (contract: ContractOf<P>) => string;
  /** What the customer knows it by, unless that is the contract's number. */
  readonly number?: (contract: ContractOf<P>) => ProductNumber | undefined;
  /** By these, tests and tools find its card, the card's button, and parts that aren't named after the product. */
  readonly testKeys: (contractNumber: string) => Partial<Record<CardAction | CardPart | 'card', string>>;
  /** Its card of the first generation; products that came later have none. */
  readonly financialCard?: (contract: ContractOf<P>, context: CardContext) => FinancialCardLook;
  /** Its card of the second generation. */
  readonly productCard: (contract: ContractOf<P>, context: CardContext) => ProductCardLook;
  readonly repay: (core: SarvoCore, contract: ContractOf<P>) => void;
}

export interface ProductNumber {
  readonly label: string;
  readonly number: string;
}

interface ProductLinks {
  readonly detail: ScreenType<ContractDetailRouteArgs, void>;
  readonly transactions?: AccountScreen;
  readonly statements?: AccountScreen;
  readonly documents?: AccountScreen;
}

type AccountScreen = ScreenType<CreditCardTransactionHistoryRouteArguments, void>;

/** What new customers read before they see the product. */
interface ProductIntroduction {
  readonly title: SelfServiceText;
  /** Shows it. */
  readonly flag?: FeatureFlagKey;
  readonly Content: ComponentType;
}

/** `track` tells of the customer's contract, `app` of the app at large. */
type Tell = (track: Tracking<ProductEvent>['track'], app: TiroTrackingService) => void;

export interface ProductAnalytics {
  readonly type: string;
  /** The category of what is done on its dashboard. */
  readonly dashboard?: string;
  /** The category of what is done with its documents. */
  readonly documents?: string;
  /** Names its card. Taps on cards without a name are not told. */
  readonly card?: string;
  /** In place of the event that the cards of most products send. */
  readonly onOpen?: Tell;
  readonly onRepay?: Tell;
}
