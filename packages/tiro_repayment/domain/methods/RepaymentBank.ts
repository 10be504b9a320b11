/** A bank whose app can make the transfer. */
export interface RepaymentBank {
  /** Its code, in capitals: "VIETCOMBANK". */
  readonly shortName: string;
  readonly name: string;
}
