import type { ButtonProps } from './PillButton.tsx';
import { TertiaryButton } from './TertiaryButton.tsx';

/** What a `SectionHeading` leads to. Its label ends where the page's texts do. */
export const HeadingButton = (props: ButtonProps) => (
  <TertiaryButton {...props} padding={{ paddingHorizontal: 0 }} />
);
