import type { Dimensions } from 'sarvo_shared_core';

/** The social network's events SDK. A build for phones brings it as a native module of the name "KubSocialEvents". */
export interface ISocialEvents {
  logEvent(name: string, parameters: Dimensions): Promise<void>;
  logViewContent(item: SocialItem): Promise<void>;
  logAddToCart(item: SocialItem): Promise<void>;
  logAddToWishlist(item: SocialItem): Promise<void>;
  logPurchase(purchase: {
    readonly amount: number;
    readonly currency: string;
    readonly parameters: Dimensions;
  }): Promise<void>;
}

interface SocialItem {
  readonly content: Dimensions;
  readonly id: string;
  readonly type: string;
  readonly currency: string;
  readonly price: number;
}
