import type { ButtonProps } from './PillButton.tsx';
import { PrimaryButton } from './PrimaryButton.tsx';
import { VerticalButtonsLayout } from './VerticalButtonsLayout.tsx';

/** The one button at the bottom of a page or sheet. */
export const FooterButton = (props: ButtonProps) => (
  <VerticalButtonsLayout primaryButton={<PrimaryButton {...props} />} />
);
