/*
 * Shows the head of a running or troubled loan: an error alert if one applies, then the picture,
 * the next amount due, the totals and the progress. The loan's situation decides the alert and
 * whether there is progress; missing amounts are left to formatMoney and formatDay.
 */
import { useL10n } from 'sarvo_l10n';
import { Alert, asImage } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { FinProductHeader } from '../../../page/FinProductHeader.tsx';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import type { LoanProduct } from '../../FinancialCardState.ts';
import { packageName, productPicture } from '../../pictures.ts';
import type { LoanDetail } from '../LoanDetail.ts';
import { isFullRepaymentBanner, isOverdue, isRunning } from '../loanSituation.ts';

interface LoanHeaderProps {
  readonly product: LoanProduct;
  readonly loan: LoanDetail;
  readonly onNote: (() => void) | undefined;
}

/** What is due on a loan and how much of it is paid. */
export function LoanHeader({ product, loan, onNote }: LoanHeaderProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // Missing counts become 0, and a total of 0 means no progress is shown.
  const {
    currency,
    contractStatus,
    totalInstallmentsCount: total = 0,
    fullyPaidInstallmentsCount: paid = 0,
  } = loan;
  // The product's own picture is shown as it is, except for 'mobile', where it is the placeholder
  // for the image of the goods.
  const picture = productPicture(product);
  // An active loan with 5 of 12 paid shows its progress; the same loan as 'paidOff' or
  // 'writtenOff' does not, and the spread of false below then adds no instalments prop.
  const hasProgress = total > 0 && contractStatus !== 'paidOff' && contractStatus !== 'writtenOff';
  const alert = alertOf(loan);
  return (
    <>
      {alert && <Alert type="error" text={l10n[alert]} hasPadding allCornersRounded />}
      <FinProductHeader
        picture={asImage(product === 'mobile' ? loan.productImageUrl : picture, {
          width: 72,
          height: 72,
          imagePackage: packageName,
          placeholder: picture,
        })}
        figure={{
          label: l10n.nextPaymentDueAmount,
          value: formatMoney(loan.nextInstallment, currency),
          onInfoTap: onNote,
        }}
        facts={[
          {
            label: l10n.totalRepaymentAmount,
            value: formatMoney(loan.totalRepaymentAmount, currency),
            onInfoTap: onNote,
          },
          {
            label: l10n.outstandingRepaymentAmount,
            value: formatMoney(loan.outstandingRepaymentAmount, currency),
          },
          { label: l10n.nextPaymentDueDate, value: formatDay(loan.recommendedDueDate) },
        ]}
        {...(hasProgress && {
          instalments: {
            paid,
            total,
            progressText: l10n.ofInstalmentsPaid(paid, total),
            completedText: l10n.youAreAllSet,
          },
        })}
      />
    </>
  );
}

/**
 * Gives the name of a text in l10n rather than the text, so it needs no hook and can stay a plain
 * function.
 */
function alertOf(loan: LoanDetail) {
  // Comes first, so a loan that meets both conditions shows this text and not the overdue one.
  if (isFullRepaymentBanner(loan)) return 'alertOverduePaymentsCompletly';
  // An overdue loan that is not running gets no alert from this line.
  return isRunning(loan) && isOverdue(loan) ? 'celAlertOverdue' : undefined;
}
