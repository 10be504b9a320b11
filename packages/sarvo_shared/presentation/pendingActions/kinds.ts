import type { PendingActionModel, PendingActionType } from 'sarvo_shared_core';
import type { L10nSarvoShared } from '../../l10n/L10nSarvoShared.ts';

/** How an action looks: the stem of its texts, its picture, and the one for rows of a plain list. */
const kinds = {
  takeSelfie: ['TakeSelfie', 'selfie', 'list'],
  uploadDocument: ['UploadDocuments', 'document', 'list'],
  loanApplication: ['LoanApplication', 'application', 'list'],
  signContract: ['SignContract', 'contract', 'sign'],
  transactionSignature: ['SignTransaction', 'contract', 'sign'],
  setupDirectDebit: ['SetupDirectDebit', 'bank', 'list'],
  limitedOffer: ['LimitdOffer', 'offer', 'list'],
  zavoPriceChangeRequired: ['PriceChangeRequired', 'alert', 'list'],
  zavoFinancingNotAvailableAnymore: ['DiraFinancingNotAvailable', 'refused', 'list'],
  userMustChangePassword: ['ChangePassword', 'password', 'reset'],
  offerScoring: ['OfferScoring', 'scoring', 'list'],
  loanPending: ['LoanPending', 'pending', 'list'],
  cuidPairing: ['CuidPairing', 'identity', 'reset'],
} as const satisfies Record<PendingActionType, readonly [string, string, string]>;

/** What a pending loan waits for can have a look of its own. */
const loanKinds = {
  accountVerification: ['AccountVerification', 'scoring', 'list'],
  manualDeduplication: ['ManualDeduplication', 'scoring', 'list'],
  scoring: kinds.loanPending,
  selection: kinds.loanPending,
} as const;

const kindOf = ({ type, dataLoanPending }: PendingActionModel) =>
  type === 'loanPending' && dataLoanPending ? loanKinds[dataLoanPending] : kinds[type];

type Texts = typeof L10nSarvoShared;

export const titleOf = (action: PendingActionModel, l10n: Texts): string =>
  l10n[`pendingActionType${kindOf(action)[0]}Title`];

export const subtitleOf = (action: PendingActionModel, l10n: Texts): string =>
  l10n[`pendingActionType${kindOf(action)[0]}Subtitle`];

/** Where there is room for one text only. */
export const shortTextOf = (action: PendingActionModel, l10n: Texts): string =>
  (action.type === 'cuidPairing' ? titleOf : subtitleOf)(action, l10n);

export const applicationCodeOf = ({ metadata }: PendingActionModel): string | undefined =>
  metadata?.ApplicationCode;

/** Paths of pictures, unless the action brings its own. */
export function picturesOf(action: PendingActionModel): { readonly item: string; readonly list: string } {
  const [, item, list] = kindOf(action);
  const path = (name: string) => action.icon ?? `packages/sarvo_shared/pending_actions/${name}.svg`;
  return { item: path(item), list: path(list) };
}
