import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { type IdCardArguments, LoanSharedScreens } from '../../domain/LoanSharedScreens.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { Instruction } from './Instruction.tsx';

/** The scan takes the place of this screen, with what this one was opened with. */
export function IdCardInstruction(scanArguments: IdCardArguments) {
  const l10n = useL10n(L10nTiroLoanShared);
  const navigator = useNavigator();
  const { entry } = useEntry();
  return (
    <Instruction
      image="id_card"
      title={l10n.idCardInstruction}
      description={l10n.idCardInstructionDescription}
      tips={l10n.idCardInstructionDescriptionList}
      button={l10n.idCardInstructionButton}
      onPressed={() =>
        void navigator.pushReplacementTyped(LoanSharedScreens.IdCardScan, {
          arguments: { ...scanArguments, isIntroduced: true },
          entry,
          isContinuation: true,
        })
      }
      testID="__idCardInstructionScreenLoanShared__"
      appBarTestID="__idCardInstructionAppBarLoanShared__"
      buttonTestID="__idCardInstructionContinueButtonLoanShared__"
    />
  );
}
