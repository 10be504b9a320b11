import { useL10n } from 'sarvo_l10n';
import { capitalsAndDigits, InputText, SarvoProgressIndicator, TertiaryButton } from 'sarvo_ui';
import type { BranchEntry } from '../../application/finder/BranchForm.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

interface IfscInputProps {
  readonly entry: BranchEntry;
  /** Said while nothing is wrong and no branch is known. */
  readonly note?: string | undefined;
  readonly enabled?: boolean;
  readonly onChanged: (ifsc: string) => void;
  readonly onFind: (() => void) | undefined;
}

const problems = {
  unknownCode: 'ifscNotFound',
  otherBank: 'ifscOfAnotherBank',
  noMandates: 'noBankFoundText',
} as const;

/** The code of a bank's branch, which the customer types or finds. */
export function IfscInput({ entry, note = '', enabled = true, onChanged, onFind }: IfscInputProps) {
  const { ifsc, branch, isLookingUp, problem } = entry;
  const l10n = useL10n(L10nTiroDirectDebit);
  const place = [branch?.stateName, branch?.districtName, branch?.branchName].filter(Boolean).join(', ');
  return (
    <>
      <InputText
        enabled={enabled}
        label={l10n.ifscCode}
        initValue={ifsc}
        maxLength={11}
        showCounter={false}
        inputFormatters={[capitalsAndDigits]}
        isVerified={branch !== undefined}
        isError={problem !== undefined}
        helpText={problem ? l10n[problems[problem]] : place || note}
        suffix={isLookingUp && <SarvoProgressIndicator width={24} height={24} strokeWidth={2} />}
        onChanged={onChanged}
        testID="__textInput_IfscCode__"
      />
      <TertiaryButton text={l10n.findIfscCode} onPressed={onFind} testID="__findIfscCode__" />
    </>
  );
}
