import { AssetSvgImage, picture, registerPictures } from 'sarvo_ui';
import type { LoanInstallmentStatus } from 'tiro_domain';
import { packageName } from '../../pictures.ts';

const pathOf = (status: LoanInstallmentStatus) => `assets/icons/instalment_${status}.svg`;

registerPictures(packageName, {
  [pathOf('paid')]: picture('receipt', { badge: 'check' }),
  [pathOf('unpaid')]: picture('receipt'),
  [pathOf('paymentHoliday')]: picture('umbrella'),
  [pathOf('overdue')]: picture('receipt', { badge: 'cross' }),
  [pathOf('upcoming')]: picture('receipt', { badge: 'alert' }),
  [pathOf('waived')]: picture('gift', { badge: 'check' }),
  [pathOf('freeInstallment')]: picture('gift'),
});

/** Shows at a glance whether an instalment is paid. */
export function InstallmentPicture({
  status = 'unpaid',
}: {
  readonly status: LoanInstallmentStatus | undefined;
}) {
  return <AssetSvgImage package={packageName} name={pathOf(status)} width={32} height={32} />;
}
