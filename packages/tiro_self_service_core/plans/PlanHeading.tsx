import { useL10n } from 'sarvo_l10n';
import { HeadingButton, SectionHeading } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

interface PlanHeadingProps {
  readonly onSchedule: () => void;
  /** Finds the button. */
  readonly testID?: string;
}

/** Heads what a purchase's page says of its plan, and leads to all instalments. */
export function PlanHeading({ onSchedule, testID }: PlanHeadingProps) {
  const { installmentPlan, viewSchedule } = useL10n(L10nTiroSelfService);
  return (
    <SectionHeading
      title={installmentPlan}
      button={<HeadingButton text={viewSchedule} onPressed={onSchedule} testID={testID} />}
    />
  );
}
