/*
 * Shows the help, error or success text under a field. Errors and successes go through a live
 * region so that they are read out when they appear; plain help stands outside it and stays
 * silent.
 */
import { View } from 'react-native';
import { LiveRegion } from '../../containers/LiveRegion.tsx';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoPadding } from '../../widgets/padding/SarvoPadding.tsx';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { useErrorPlace } from '../forms/ErrorGuide.ts';

interface InputHelpTextProps {
  readonly text: string;
  readonly isError?: boolean;
  readonly isVerified?: boolean;
  /** The id by which the field refers to its help. */
  readonly id?: string;
  /** Gives the field the focus and brings it into view. */
  readonly onSelectField?: () => void;
}

/** The line under a field. */
export function InputHelpText(props: InputHelpTextProps) {
  const { text, isError = false, isVerified = false, id, onSelectField } = props;
  const { textError, textSuccess, textSecondary } = useColorTheme();
  // An error without a text doesn't count as one here, since there is no line to lead anybody to.
  const place = useErrorPlace(isError && text !== '', onSelectField);
  // An error wins over a success when both are set.
  const color = isError ? textError : isVerified ? textSuccess : textSecondary;
  const isNews = isError || isVerified;
  // An empty text leaves false, which React doesn't render, so no padding remains either.
  const line = text !== '' && (
    <SarvoPadding value={spacing.m} left right>
      <SarvoPadding value={spacing.xs} top>
        <SarvoText.caption2 nativeID={id} color={color}>
          {text}
        </SarvoText.caption2>
      </SarvoPadding>
    </SarvoPadding>
  );
  // The region stays mounted without news, because screen readers announce changes in a region
  // they already know more reliably.
  return (
    <View {...place}>
      <LiveRegion text={isNews ? text : undefined}>{isNews && line}</LiveRegion>
      {!isNews && line}
    </View>
  );
}
