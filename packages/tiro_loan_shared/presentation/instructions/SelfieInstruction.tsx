/*
 * Shows the selfie tips and closes with true once the customer continues.
 */
import { useEntry } from 'sarvo_core';
import { Instruction } from './Instruction.tsx';

export function SelfieInstruction() {
  const { close } = useEntry();
  return <Instruction subject="selfie" onPressed={() => close(true)} testID="__selfie_instruction__" />;
}
