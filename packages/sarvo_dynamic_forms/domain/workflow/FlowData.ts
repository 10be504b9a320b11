/** What analytics want to know about a running application. */
export interface FlowData {
  readonly flowInstanceId?: string | undefined;
  readonly loanType?: string | undefined;
  readonly journeyType?: string | undefined;
  readonly applicationCode?: string | undefined;
  readonly selectedOfferId?: string | undefined;
}
