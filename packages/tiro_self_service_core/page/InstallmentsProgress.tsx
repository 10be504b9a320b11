/*
 * Draws paid against total as a bar with a text below it, and adds a second text when the two are
 * equal.
 */
import { SarvoText, StatusGraph, useColorTheme } from 'sarvo_ui';

export interface InstallmentsProgressProps {
  readonly paid: number;
  readonly total: number;
  readonly progressText: string;
  /** Shown once all are paid. */
  readonly completedText?: string;
}

/** How much of a loan or a plan is paid. */
export function InstallmentsProgress(props: InstallmentsProgressProps) {
  const { paid, total, progressText, completedText } = props;
  const { success, textSecondary, textSuccess } = useColorTheme();
  // The graph gets a share, so 3 of 12 gives 0.25. A total of 0 is divided as 1, so 0 of 0 gives 0
  // and not NaN.
  return (
    <StatusGraph
      color={success}
      percent={paid / (total || 1)}
      lineHeight={12}
      flat={false}
      bottomLeft={<SarvoText.body2 color={textSecondary}>{progressText}</SarvoText.body2>}
      bottomRight={paid === total && <SarvoText.body2 color={textSuccess}>{completedText}</SarvoText.body2>}
    />
  );
}
