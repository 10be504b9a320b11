import type { ScreenArguments } from 'sarvo_core';
import type { Temporal } from 'temporal-polyfill';
import type { PostalAddress } from './AddressModel.ts';

export type GenderType = 'male' | 'female';

/** What was read from an identity card, for the customer to check. */
export interface IdCardFormModel {
  /** Of its pictures at the back-end. */
  readonly uploadedImageId: string;
  /** Where the pictures lie that the customer took, while they are kept. */
  readonly frontSideUriPath?: string | undefined;
  readonly backSideUriPath?: string | undefined;
  readonly idNumber?: string | undefined;
  readonly fullName?: string | undefined;
  readonly gender?: GenderType | undefined;
  readonly dateOfBirth?: Temporal.PlainDate | undefined;
  readonly issueDate?: Temporal.PlainDate | undefined;
  readonly expiryDate?: Temporal.PlainDate | undefined;
  /** Where the customer is registered, and where they live. */
  readonly firstAddress: PostalAddress;
  readonly secondAddress: PostalAddress;
  readonly isAddressSame: boolean;
}

/** What the customer has confirmed. */
export interface IdCardResult {
  readonly flowInstanceId: string;
  readonly flowStage: string;
  readonly uploadedImageId: string;
  readonly idNumber: string;
  readonly fullName: string;
  readonly gender: GenderType;
  readonly dateBirth: Temporal.PlainDate;
  readonly dateIssue: Temporal.PlainDate;
  /** Some cards never expire. */
  readonly dateExpiry?: Temporal.PlainDate | undefined;
  readonly firstAddress: PostalAddress;
  readonly secondAddress: PostalAddress;
  readonly isAddressSame: boolean;
}

export interface InnovatricsIdCardArguments extends ScreenArguments {
  /** The journey that the card is for. */
  readonly flowInstanceId: string;
  readonly flowStage: string;
  /** Of a card photographed earlier in the journey, which the new one replaces. */
  readonly imageId?: string | undefined;
  /** What the customer has confirmed before is shown in place of the camera. */
  readonly savedResult?: IdCardFormModel | undefined;
  /** The back-end may know more about them than their card says. */
  readonly isExistingUser?: boolean;
  /** Takes the first kind of document without asking. */
  readonly bypassSelection?: boolean;
  /** The customer has read how to photograph a card. */
  readonly isIntroduced?: boolean;
  /** Whether the customer is assumed to live where the card says, until they answer. */
  readonly isAddressSame?: boolean;
  /** Tells the customer which address is meant. */
  readonly addressHint?: string | undefined;
  /** "classic": the older way of loan applications, with other rules for dates and for what can't be read. */
  readonly way?: 'classic' | undefined;
  /** The customer's number, by which that way asks what the lender knows of them. */
  readonly cuid?: string | undefined;
  /** What the customer applies for: "ACL". */
  readonly productType?: string | undefined;
}
