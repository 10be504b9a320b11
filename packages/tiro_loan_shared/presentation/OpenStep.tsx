import { useOnOpened } from 'sarvo_core';
import { SarvoScaffold } from 'sarvo_ui_components';
import type { DirectFlow } from './DirectFlow.ts';
import type { SectionProps } from './SectionProps.ts';

interface OpenStepProps extends Pick<SectionProps, 'onOpen'> {
  readonly flow: DirectFlow;
}

/** The step's screen stands above an empty one, and the next step follows it. */
export function OpenStep({ flow, onOpen }: OpenStepProps) {
  useOnOpened(async () => {
    const { step, totalSteps } = flow;
    const result = await onOpen({ step, totalSteps });
    if (result !== 'movedOn') flow.processNextStep(result === 'saved');
  });
  return <SarvoScaffold />;
}
