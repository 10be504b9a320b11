/** Payment providers know the lender and the way back into the app by these. */
export interface RepaymentSettings {
  readonly payooMerchantId: string;
  readonly payooIsDev: boolean;
  /** Where the card page sends the customer when the payment ends. Never opened: the app watches for it. */
  readonly onePay: { readonly returnUrl: string };
  readonly vnPay: { readonly scheme: string; readonly tmnCode: string };
  readonly shopeePay: { readonly returnUrl: string };
  readonly zaloPay: { readonly redirectUrl: string; readonly appId: number };
  readonly grabmoca: { readonly staging: GrabmocaSettings; readonly prod: GrabmocaSettings };
  readonly viettelMoney: { readonly returnHost: string };
  /** Browsers have no SDKs: what ZaloPay's and GrabMoca's would be given, put behind this, is a page. */
  readonly browserPages: string;
  /** Leads on to the apps of the banks. */
  readonly baoKim: { readonly baseUrl: string };
  /** The lender's own bank account, for transfers without a QR code. */
  readonly collectionAccount: CollectionAccount | undefined;
  /** The page that lists where cash is taken. */
  readonly paymentPointsUrl: string;
}

export interface CollectionAccount {
  readonly holder: string;
  readonly bank: string;
  readonly number: string;
}

export interface GrabmocaSettings {
  readonly clientId: string;
  readonly iosRedirect: string;
  readonly androidRedirect: string;
  readonly discoveryUrl: string;
}

/** The services that show card data and verify the customer in a video call; staff have test servers. */
export interface CardsSettings {
  readonly trueId: { readonly prod: TrueIdSettings; readonly insider: TrueIdSettings };
  /** Browsers have no SDK for the call: this page stands in. */
  readonly videoCallPage: string;
  readonly cmsgBaseUrl: { readonly prod: string; readonly insider: string };
}

interface TrueIdSettings {
  readonly baseUrl: string;
  readonly authPath: string;
  readonly callServerUrl: string;
}
