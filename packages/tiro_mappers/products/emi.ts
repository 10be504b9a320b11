/*
 * Turns the replies of the EMI API into domain types: the card overview, history entries,
 * authorizations and the detail of one plan. Each mapper is a table keyed by domain field; an
 * entry is a shared rule, or a function of the whole reply where the value has another name or
 * must be derived. The plan detail passes its installments on to the unexported item mapper.
 */
import type {
  EmiAuthorization,
  EmiCardOverviewDetailResponse,
  EmiInstallmentOverviewDto,
  EmiInstalmentOverviewDetailResponse,
  EmiTransaction,
} from 'selfcareapi/emi';
import type { InstallmentPlanStatus } from 'selfcareapi/revolvingAccounts';
import type {
  EmiAuthorizationItem,
  EmiCardOverviewDetail,
  EmiHistoryItem,
  EmiInstalmentDetail,
  EmiItem,
} from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, inLocalTime, local, or, required, requiredLocal } from '../mapping/rules.ts';
import { toMoneyAmount } from '../mapping/toMoneyAmount.ts';

export const EmiCardOverviewDetailMapper = mapper<EmiCardOverviewDetailResponse, EmiCardOverviewDetail>({
  availableLimit: copy,
  // A used limit of -250 comes out as 250, and a missing one stays undefined.
  limitUsed: ({ limitUsed }) => limitUsed?.abs(), // Some accounts have it below zero.
  totalLimit: copy,
  nextDueDate: local,
  nextInstallmentValue: copy,
  nextInstallmentStatus: copy,
  currency: copy,
  overduePaymentAlert: or(false),
  isBlocked: or(false),
  isTerminated: or(false),
  contractStatus: or('unknown'),
});

/** How a plan stands that is not over yet. */
const running: readonly InstallmentPlanStatus[] = [
  'active',
  'prescribed',
  'transferBackPending',
  'pendingEarlyRepaid',
];

export const EmiHistoryItemMapper = mapper<EmiTransaction, EmiHistoryItem>({
  id: required,
  // The billing date wins, and the processing time steps in when it is null or undefined. The
  // choice is wrapped in an object of its own because requiredLocal reads a named field from an
  // object.
  date: (reply) => requiredLocal({ date: reply.billingDate ?? reply.processingTime }, 'date'),
  processingTime: local,
  amount: copy,
  currency: copy,
  title: ({ transactionTitle }) => transactionTitle,
  type: copy,
  loanCode: copy,
  // A cancelled or cooled-off plan loses its id here, so the entry no longer points to it.
  installmentPlanId: ({ installmentPlanId, installmentState }) =>
    installmentState === 'cancelled' || installmentState === 'cooledOff' ? undefined : installmentPlanId,
  // An id without a state counts as active, so it gives true. An id with a state outside the
  // running list gives false, though the rule above may still keep the id.
  isInInstalments: ({ installmentPlanId, installmentState = 'active' }) =>
    installmentPlanId !== undefined && running.includes(installmentState),
});

export const EmiAuthorizationItemMapper = mapper<
  EmiAuthorization & { readonly id: string },
  EmiAuthorizationItem
>({
  id: copy,
  date: ({ transactionDate }) => requiredLocal({ transactionDate }, 'transactionDate'),
  cardAcceptorName: copy,
  direction: copy,
  holdAmount: ({ holdAmount }) => toMoneyAmount(holdAmount),
});

const item = mapper<EmiInstallmentOverviewDto, EmiItem>({
  number: ({ installmentNumber }) => installmentNumber,
  date: ({ dueDate }) => inLocalTime(dueDate),
  amount: copy,
  paidAmount: copy,
  principleRepayment: copy,
  interest: copy,
  state: ({ installmentState = 'unpaid' }) => installmentState,
});

export const EmiInstalmentDetailMapper = mapper<EmiInstalmentOverviewDetailResponse, EmiInstalmentDetail>({
  productName: copy,
  productImageUrl: copy,
  repaymentAmount: copy,
  outstandingRepaymentAmount: copy,
  nextInstalment: copy,
  nextPaymentDueDate: local,
  paidInstalmentsCount: or(0),
  totalInstalmentsCount: or(0),
  currency: copy,
  // A reply without the list gives an empty one; otherwise the order of the reply is kept.
  emis: ({ instalmentOverviews = [] }) => instalmentOverviews.map(item.toDomain),
});
