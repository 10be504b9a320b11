/*
 * Puts the idCard variant of the shared instruction page before the scan. Its button hands the
 * scan the received arguments with isIntroduced set to true, which wins over a value passed in
 * because it is spread last, along with this screen's own entry.
 */
import { useEntry, useNavigator } from 'sarvo_core';
import { type IdCardArguments, LoanSharedScreens } from '../LoanSharedScreens.ts';
import { Instruction } from './Instruction.tsx';

/** The scan takes the place of this screen, with what this one was opened with. */
export function IdCardInstruction(scanArguments: IdCardArguments) {
  const navigator = useNavigator();
  const { entry } = useEntry();
  return (
    <Instruction
      subject="idCard"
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
