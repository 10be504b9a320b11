import type { BankDetailsModel } from '../finder/BankDetailsModel.ts';

/** How the bank makes sure that the customer agrees. The codes are the back-end's. */
export const authModes = ['SI-DC', 'SI-NB', 'EMANDATE', 'SCANMANDATE'] as const;
export type AuthMode = (typeof authModes)[number];

/** After these, other ways are offered too: Aadhaar at first, then paper. */
const mostSameTries = 3;

/** What a bank offers, the first being the usual one. `failures` is how often its customer has tried in vain. */
export function authModesOf(
  { standingInstruction: { debitCard, netBanking, eSign } }: Pick<BankDetailsModel, 'standingInstruction'>,
  failures: number,
): readonly AuthMode[] {
  const isQuick = debitCard || netBanking;
  const offers: Readonly<Record<AuthMode, boolean>> = {
    'SI-DC': debitCard,
    'SI-NB': netBanking,
    EMANDATE: eSign && (!isQuick || failures >= mostSameTries),
    SCANMANDATE: failures > mostSameTries,
  };
  return authModes.filter((mode) => offers[mode]);
}

/** Whether mandates can be agreed to without paper at a bank. */
export const takesMandates = (branch: Pick<BankDetailsModel, 'emandate' | 'standingInstruction'>): boolean =>
  branch.emandate && authModesOf(branch, 0).length > 0;
