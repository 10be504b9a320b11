/** A branch of a bank, as the directory has it. */
export interface BankDetailsModel {
  readonly ifsc: string;
  readonly micr: string | undefined;
  readonly bankName: string | undefined;
  readonly bankCode: string | undefined;
  /** By which other systems of the lender know the bank. */
  readonly syncCode: string | undefined;
  readonly branchName: string | undefined;
  readonly branchCode: string | undefined;
  readonly stateName: string | undefined;
  readonly districtName: string | undefined;
  /** Takes mandates by Aadhaar. */
  readonly emandate: boolean;
  /** The ways in which a mandate can be proven there. */
  readonly standingInstruction: {
    readonly netBanking: boolean;
    readonly debitCard: boolean;
    readonly eSign: boolean;
  };
}
