import { useL10n } from 'sarvo_l10n';
import { FooterButton } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

interface RepayButtonProps {
  readonly text?: string | undefined;
  /** Without it the button is disabled. */
  readonly onPressed: (() => void) | undefined;
  readonly testID: string;
}

/** The footer of a product that the customer can pay for now. */
export function RepayButton({ text, ...props }: RepayButtonProps) {
  const { repayNow } = useL10n(L10nTiroSelfService);
  return <FooterButton text={text ?? repayNow} {...props} />;
}
