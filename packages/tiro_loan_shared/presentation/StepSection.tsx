import { type ReactNode, use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SectionHeading, SimpleChip, spacing, TertiaryButton, useColorTheme } from 'sarvo_ui';
import { SarvoScaffold } from 'sarvo_ui_components';
import type { CompletedElement } from '../domain/elements/ApplicationForm.ts';
import { L10nTiroLoanShared } from '../l10n/L10nTiroLoanShared.ts';
import { type DirectFlow, DirectFlowContext, type DirectFlowData } from './DirectFlow.ts';
import { useElementErrors } from './useElementErrors.ts';

/** What a step's screen closes with. Without anything, the customer went back. */
export type StepResult = 'saved' | 'movedOn';

interface StepSectionProps {
  readonly element: CompletedElement;
  readonly title: string;
  /** Opens the step's screen. */
  readonly onOpen: (flow?: DirectFlowData) => Promise<StepResult | undefined>;
  readonly editButtonKey?: string;
  /** What the customer entered. */
  readonly children: ReactNode;
}

/** A part of the application: what the customer entered, or that it is missing. */
export function StepSection({ element, title, onOpen, editButtonKey, children }: StepSectionProps) {
  const { error, highlight } = useColorTheme();
  const l10n = useL10n(L10nTiroLoanShared);
  const flow = use(DirectFlowContext);
  const errors = useElementErrors(element);
  if (flow) return <OpenStep key={element.id} flow={flow} onOpen={onOpen} />;
  const isDone = element.isCompleted && Object.keys(errors).length === 0;
  return (
    <View>
      <SectionHeading
        title={title}
        button={
          <TertiaryButton
            text={l10n.edit}
            onPressed={() => void onOpen()}
            testID={editButtonKey ?? '__editButton__'}
          />
        }
      />
      {!isDone && (
        <View style={styles.mark}>
          <SimpleChip label={l10n.requiresUpdate} theme={{ textColor: error, backgroundColor: highlight }} />
        </View>
      )}
      {element.isCompleted && children}
    </View>
  );
}

interface OpenStepProps extends Pick<StepSectionProps, 'onOpen'> {
  readonly flow: DirectFlow;
}

/** The step's screen stands above an empty one, and the next step follows it. */
function OpenStep({ flow, onOpen }: OpenStepProps) {
  const open = useEffectEvent(async () => {
    const { step, totalSteps } = flow;
    const result = await onOpen({ step, totalSteps });
    if (result !== 'movedOn') flow.processNextStep(result === 'saved');
  });
  useEffect(() => void open(), []);
  return <SarvoScaffold />;
}

const styles = StyleSheet.create({ mark: { alignItems: 'flex-start', padding: spacing.m, paddingTop: 0 } });
