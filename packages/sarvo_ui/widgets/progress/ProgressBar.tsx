/*
 * Draws a thin bar filled to the share of steps reached, with the count written below it in
 * capitals. One localized text serves both as the label for screen readers and as the visible
 * caption, so the two always agree.
 */
import { View } from 'react-native';
import { Messages, useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { ownColors } from '../../themes/ownColors.ts';
import { SarvoText } from '../text/SarvoText.tsx';

interface ProgressBarProps {
  /** Counted from 1. */
  readonly currentStep: number;
  /**
   * Must be above 0, as the filled width is divided by it: step 2 of 5 gives 100 * 2 / 5 = 40 %.
   */
  readonly totalSteps: number;
}

/** How far the customer has come through the steps of a form. */
export function ProgressBar({ currentStep, totalSteps }: ProgressBarProps) {
  const { grey7, success, textSecondary } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  const text = `${l10n.step} ${currentStep} ${l10n.ofWord} ${totalSteps}`;
  // A locale such as `vi_VN` gives `vi`. Capitals depend on the language: Turkish, for one, turns
  // "i" into a dotted capital.
  const [language] = Messages.locale.split('_');
  return (
    <View style={{ alignSelf: 'stretch', gap: spacing.xs }}>
      <View
        role="progressbar"
        aria-label={text}
        aria-valuemin={0}
        aria-valuemax={totalSteps}
        aria-valuenow={currentStep}
        style={[ownColors, { height: 4, backgroundColor: grey7 }]}
      >
        <View
          style={{ width: `${(100 * currentStep) / totalSteps}%`, height: 4, backgroundColor: success }}
        />
      </View>
      <SarvoText.caption2 color={textSecondary} style={{ marginLeft: spacing.m }}>
        {text.toLocaleUpperCase(language)}
      </SarvoText.caption2>
    </View>
  );
}
