import { useContext } from 'react';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { HeadingTitle } from '../headings/HeadingTitle.ts';
import type { ButtonProps } from './PillButton.tsx';
import { TertiaryButton } from './TertiaryButton.tsx';

/** What a `SectionHeading` leads to. Its label ends where the page's texts do. */
export function HeadingButton(props: ButtonProps) {
  const title = useContext(HeadingTitle);
  // Many headings stand on grey, where the brand's red is too light to be read.
  const { primaryDark } = useColorTheme();
  return (
    <TertiaryButton
      {...props}
      label={title && `${props.text}: ${title}`}
      textColor={props.onPressed && primaryDark}
      padding={{ paddingHorizontal: 0 }}
    />
  );
}
