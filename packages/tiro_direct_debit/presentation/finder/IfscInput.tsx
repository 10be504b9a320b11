/*
 * Lets the customer type the code of a branch or go and find it, and says below the field how the
 * entry stands. The entry comes from outside with the result of the lookup; only whether the field
 * has been left is kept here. One line of help serves all cases: a problem comes first, then a
 * code that is too short, then the place of the branch, then the note.
 */
import { useState } from 'react';
import { useL10n } from 'sarvo_l10n';
import { capitalsAndDigits, InputText, SarvoProgressIndicator, TertiaryButton } from 'sarvo_ui';
import { type BranchEntry, ifscLength } from '../../application/finder/BranchForm.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

interface IfscInputProps {
  readonly entry: BranchEntry;
  /** Said of a code that is too short. */
  readonly error: string;
  /** Said while nothing is wrong and no branch is known. */
  readonly note?: string | undefined;
  readonly enabled?: boolean;
  readonly onChanged: (ifsc: string) => void;
  readonly onFind: (() => void) | undefined;
}

/**
 * The text for each `problem` of an entry. A new kind of problem needs a line here.
 */
const problems = {
  unknownCode: 'ifscNotFound',
  otherBank: 'ifscOfAnotherBank',
  noMandates: 'noBankFoundText',
} as const;

/** The code of a bank's branch, which the customer types or finds. */
export function IfscInput({ entry, error, note = '', enabled = true, onChanged, onFind }: IfscInputProps) {
  const { ifsc, branch, isLookingUp, problem } = entry;
  const l10n = useL10n(L10nTiroDirectDebit);
  const [isLeft, setIsLeft] = useState(false);
  // A code isn't called too short while it is first typed, only once the field has lost the focus.
  // An empty field that was left counts too.
  const isTooShort = isLeft && ifsc.length < ifscLength;
  // Such as "Maharashtra, Mumbai, Tarang Bank, Bandra". Without a branch it is empty, which lets
  // the note through.
  const place = [branch?.stateName, branch?.districtName, branch?.bankName, branch?.branchName]
    .filter(Boolean)
    .join(', ');
  return (
    <>
      <InputText
        enabled={enabled}
        label={l10n.ifscCode}
        initValue={ifsc}
        maxLength={ifscLength}
        showCounter={false}
        inputFormatters={[capitalsAndDigits]}
        isVerified={branch !== undefined}
        isError={problem !== undefined || isTooShort}
        helpText={problem ? l10n[problems[problem]] : isTooShort ? error : place || note}
        suffix={isLookingUp && <SarvoProgressIndicator width={24} height={24} strokeWidth={2} />}
        onChanged={onChanged}
        onFocusChanged={({ hasFocus }) => !hasFocus && setIsLeft(true)}
        testID="__textInput_IfscCode__"
      />
      <TertiaryButton text={l10n.findIfscCode} onPressed={onFind} testID="__findIfscCode__" />
    </>
  );
}
