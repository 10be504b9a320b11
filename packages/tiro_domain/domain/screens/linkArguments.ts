import type { ScreenArguments } from 'sarvo_core';
import type { DateTime, PendingActionModel } from 'sarvo_shared_core';
import type { RepaymentContract } from '../contracts/RepaymentContract.ts';

/** For a screen that reads the app link which opened it. */
export interface DeepLinkEntryPointArgs extends ScreenArguments {
  readonly deepLink: URL;
}

export interface CardDeeplinkWaitingArgs extends ScreenArguments {
  readonly deeplink: string;
}

/** For a message of the inbox. */
export interface MessageDetailArguments extends ScreenArguments {
  /** As the inbox lists it. */
  readonly opened?: {
    readonly id: string;
    readonly title: string;
    readonly dateRead: DateTime | undefined;
    readonly externalMessageId: string | undefined;
  };
  /** The push message that announced it. */
  readonly message?: unknown;
}

export interface BlogsArguments extends ScreenArguments {
  /** As one of the main screen's tabs. */
  readonly hideBackButton: boolean;
  /** Chosen when the screen opens. */
  readonly initialCategoryId?: string | undefined;
}

export interface BlogDetailsArguments extends ScreenArguments {
  readonly blogId: string;
}

/** Legal and product texts of the back-end. */
export type FixedDocumentType =
  | 'privacyPolicy'
  | 'termsOfUse'
  | 'dataConsent'
  | 'declaration'
  | 'grievance'
  | 'rbiDisclaimer'
  | 'pricingDisclaimer'
  | 'returnPolicy'
  | 'directDebitTnC'
  | 'directDebitDisclaimer'
  | 'bankVerificationConsent'
  | 'flipkartGiftcardTnc'
  | 'whatIsDalvor'
  | 'termsAndContionsDalvor'
  | 'termsAndContionsWithdrawal';

export interface FixedDocumentScreenArguments extends ScreenArguments {
  readonly type: FixedDocumentType;
  readonly showCloseButton: boolean;
}

export interface LoanSignatureScreenArguments extends ScreenArguments {
  readonly applicationCode?: string | undefined;
  readonly productType?: string | undefined;
  /** What the application hands on to the signature besides. */
  readonly initData?: Readonly<Record<string, string>>;
}

/** The campaign whose offer is shown. */
export interface OfferDeeplinkArguments extends ScreenArguments {
  readonly utmSource?: string | undefined;
  readonly utmMedium?: string | undefined;
  readonly utmCampaign?: string | undefined;
}

export interface EbillsWelcomeScreenArgs extends ScreenArguments {
  /** The kind of bill: "DIEN" for electricity, "NUOC" for water. */
  readonly serviceId: string;
}

export interface PendingActionsScreenArguments extends ScreenArguments {
  /** Shown at once; otherwise the screen asks the back-end. */
  readonly items?: readonly PendingActionModel[] | undefined;
  readonly listLayout: boolean;
}

/** For the choice of a shop. */
export interface PosSelectionArguments extends ScreenArguments {
  readonly applicationCode: string;
  readonly processType: string;
  readonly isExistingUser: boolean;
  readonly isUnifiedText: boolean;
  /** Titles of what the customer has to bring. */
  readonly documents: readonly string[];
  readonly endBookingDate: DateTime;
  readonly appointmentType: 'basic' | 'twoWheeler';
  readonly onPosSelected: () => void;
}

export interface ResetPinPasswordRouteArguments extends ScreenArguments {
  readonly canGoBack: boolean;
}

export interface RepaymentMainRouteArgs extends ScreenArguments {
  readonly viewType: 'contractList' | 'methodSelection';
  readonly selectedContract?: RepaymentContract;
  /** The customer pressed the pay button of a product. */
  readonly isFromPayNow?: boolean;
}

export interface RepaymentMethodSelectionRouteArgs extends ScreenArguments {
  readonly selectedContract: RepaymentContract;
  readonly isFromPayNow?: boolean;
}

export interface GoldenFooViewRouteArguments extends ScreenArguments {
  /** None for the one that is kept on the device. */
  readonly id?: string | undefined;
}

export interface GoldenFooEditRouteArguments extends GoldenFooViewRouteArguments {
  readonly phoneNumber?: string | undefined;
  readonly dateTime?: DateTime | undefined;
  readonly amount?: number | undefined;
}
