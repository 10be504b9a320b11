import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { Instruction } from './Instruction.tsx';

export function SelfieInstruction() {
  const l10n = useL10n(L10nTiroLoanShared);
  const { close } = useEntry();
  return (
    <Instruction
      image="selfie"
      title={l10n.selfieInstruction}
      description={l10n.selfieInstructionDescription}
      tips={l10n.selfieInstructionDescriptionList}
      button={l10n.selfieInstructionButton}
      onPressed={() => close(true)}
      testID="__selfie_instruction__"
    />
  );
}
