/*
 * Shows a part of the application under a heading with an edit button, or hands over to `OpenStep`
 * when a `DirectFlowContext` value says that the customer is being led. Completion comes from the
 * element and errors from `useElementErrors`; together they decide whether the chip, the alerts
 * and the entered values appear.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Alert, HeadingButton, SectionHeading, SimpleChip, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroLoanShared } from '../l10n/L10nTiroLoanShared.ts';
import { DirectFlowContext } from './DirectFlow.ts';
import { OpenStep } from './OpenStep.tsx';
import type { SectionProps } from './SectionProps.ts';
import { useElementErrors } from './useElementErrors.ts';

interface StepSectionProps extends SectionProps {
  readonly testID?: string;
  /**
   * Test ID of the edit button; `__editButton__` if left out.
   */
  readonly editButtonKey?: string | undefined;
  /** What the customer entered. */
  readonly children: ReactNode;
}

/** A part of the application: what the customer entered, or that it is missing. */
export function StepSection(props: StepSectionProps) {
  const { element, title, onOpen, testID, editButtonKey, children } = props;
  const { error, highlight } = useColorTheme();
  const l10n = useL10n(L10nTiroLoanShared);
  const flow = use(DirectFlowContext);
  const errors = useElementErrors(element);
  // Stays below the hooks, whose order must not depend on the flow.
  if (flow) return <OpenStep key={element.id} flow={flow} onOpen={onOpen} />;
  // Completed with one error: not done, so the chip, one alert and the children show. Not
  // completed with one error: the chip alone, as alerts and children need a completed element.
  const isDone = element.isCompleted && Object.keys(errors).length === 0;
  return (
    <View testID={testID}>
      <SectionHeading
        title={title}
        button={
          <HeadingButton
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
      {element.isCompleted &&
        Object.entries(errors).map(([property, message]) => (
          <Alert key={property} type="error" text={message} hasPadding allCornersRounded />
        ))}
      {element.isCompleted && children}
    </View>
  );
}

const styles = StyleSheet.create({ mark: { alignItems: 'flex-start', padding: spacing.m, paddingTop: 0 } });
