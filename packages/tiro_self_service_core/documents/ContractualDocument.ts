/** A document of a contract, as the back-end lists it. */
export interface ContractualDocument {
  /** The back-end's code: "GTC". */
  readonly type?: string | undefined;
  readonly dmsId?: string | undefined;
  readonly revision?: number | undefined;
  readonly fileName?: string | undefined;
}
