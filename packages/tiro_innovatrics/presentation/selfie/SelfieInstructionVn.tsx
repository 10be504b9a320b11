import { useEntry } from 'sarvo_core';
import { SelfieInstruction } from './SelfieInstruction.tsx';

/** The introduction alone, for journeys with a camera of their own. */
export function SelfieInstructionVn() {
  const { close } = useEntry();
  return <SelfieInstruction countryCode="vn" onContinue={() => close(true)} />;
}
