/** How customers of a market reach the lender. */
export interface ContactSettings {
  readonly website: string;
  readonly email: string;
  /**
   * Numbers as they are written; without blanks, hyphens and brackets they can be dialled.
   * The first is the general one, and in Vietnam that of the card products.
   */
  readonly hotlines: readonly [string, ...string[]];
  /** Whoever wants to write or call is offered the help centre first. */
  readonly hasHelpCenterCard?: boolean;
  /** India asks lenders to name who hears complaints. */
  readonly grievanceOfficer?: {
    readonly email: string;
    readonly landline: string;
    /** Several lines, from the officer's name to the country. */
    readonly address: string;
  };
}
