export interface RepaymentContractVirtualAccount {
  readonly responseCode?: string | undefined;
  readonly data?: RepaymentContractVirtualAccountData | undefined;
}

export interface RepaymentContractVirtualAccountData {
  readonly accountName?: string | undefined;
  readonly bankName?: string | undefined;
  readonly bankBranch?: string | undefined;
  readonly virtualAccountNumber?: string | undefined;
  /** The address of a picture. */
  readonly qrCode?: string | undefined;
}

/** Whether money can be sent to it now. */
export const isAvailable = ({ responseCode }: RepaymentContractVirtualAccount): boolean =>
  responseCode === '1';
