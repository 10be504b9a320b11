import type { UserSecondIdType } from 'identityapi/common';

import type { CreditAccount, Loan } from './Contract.ts';
import type { EmiAccount, LumarAccount } from './IndianAccounts.ts';

/** One person who can sign in, as the lender's systems know them. */
export interface Customer {
  readonly id: string;
  /** What this customer is for, in a few words. */
  readonly situation: string;
  readonly firstName: string;
  readonly middleName: string;
  readonly lastName: string;
  readonly phoneNumber: string;
  readonly username: string;
  readonly password: string;
  readonly email?: string;
  /** The customer number, which those who never had a product lack. */
  readonly cuid?: string;
  readonly accessLevel: 'public' | 'insider';
  /** A device that this customer never signed in on must be proven by a code. */
  readonly codeOnNewDevice?: true;
  readonly secondIds: Partial<Record<UserSecondIdType, string>>;
  readonly loans?: readonly Loan[];
  readonly accounts?: readonly CreditAccount[];
  readonly lumars?: readonly LumarAccount[];
  readonly emis?: readonly EmiAccount[];
  /** Those in India that the lender knows. */
  readonly bankAccounts?: readonly { readonly ifsc: string; readonly number: string }[];
  /** Feature flags that are on for this customer alone. */
  readonly flags?: readonly string[];
  /** Papers are missing, without which no contract can be signed. */
  readonly mustVisitShop?: true;
  /** Nobody can read the pictures of their identity card: before they sign, they take new ones. */
  readonly mustRenewPictures?: true;
  /** Has not yet said whether data of their device may be used. */
  readonly asksForConsent?: true;
  /** With messages of every kind. */
  readonly hasFullInbox?: true;
  /** A loan application under way. Its step is one of those in `workflow/loanUnified/`. */
  readonly application?: {
    readonly step: string;
    readonly asksEverything?: boolean;
    /** And nothing else. */
    readonly lacksCard?: boolean;
    /** How the account that gets the loan is checked: by another firm, or by what the customer says of it. */
    readonly accountCheck?: 'perfios' | 'manuall';
  };
}

/** As people are called in Vietnam, the family first. */
export const fullNameOf = ({
  lastName,
  middleName,
  firstName,
}: Pick<Customer, 'lastName' | 'middleName' | 'firstName'>) => `${lastName} ${middleName} ${firstName}`;

/** The number of an identity card tells it, together with the century. */
export const genderOf = (idCard: string): 'female' | 'male' =>
  Number(idCard[3]) % 2 === 1 ? 'female' : 'male';
