import type { FormElement } from 'dynamic_forms';
import { FormRenderer } from 'dynamic_forms/rendering';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsNew } from 'sarvo_core';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { useL10n } from 'sarvo_l10n';
import { BrokenBlock, ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';

interface JourneyFormProps
  extends Pick<ComponentProps<typeof FormRenderer>, 'form' | 'renderers' | 'dispatch'> {
  /** The next step is on its way. */
  readonly isLoading: boolean;
  /** Whether the customer sees that. */
  readonly showsLoading: boolean;
  readonly onClose: () => void;
}

/** The step that the customer is in. It stays until the next one is here, and can't be changed meanwhile. */
export function JourneyForm({ isLoading, showsLoading, onClose, ...form }: JourneyFormProps) {
  const isNew = useIsNew(stepOf(form.form));
  return (
    <ProgressContainer isLoading={isLoading && showsLoading} keepContentVisible>
      <View
        // Or phones would take its fields out for a moment whenever it changes, and with them the keyboard.
        collapsable={false}
        style={[styles.form, (isNew || isLoading) && styles.untouchable]}
        testID="__multiWokflowScreen__"
      >
        <FormRenderer
          {...form}
          fallback={({ element, retry }) =>
            isPage(element) ? (
              <BrokenPage onRetry={retry} onClose={onClose} />
            ) : (
              <BrokenBlock onRetry={retry} />
            )
          }
        />
      </View>
    </ProgressContainer>
  );
}

/** The same for all versions of a step's form: the customer may be changing a value while the next one comes. */
const stepOf = (form: FormElement) => (form instanceof MultiWorkFlowForm && form.currentStep?.id) || form;

function isPage(element: FormElement): boolean {
  const step = element.getFirstParentOfType(StepForm);
  return step === undefined || step.child === element;
}

interface BrokenPageProps extends Pick<JourneyFormProps, 'onClose'> {
  readonly onRetry: () => void;
}

/** Without the page there would be no way out. */
function BrokenPage({ onRetry, onClose }: BrokenPageProps) {
  const { error } = useL10n(L10nSarvoUiComponents);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={error} leading="close" onClose={onClose} />}
      body={<BrokenBlock onRetry={onRetry} />}
    />
  );
}

const styles = StyleSheet.create({ form: { flex: 1 }, untouchable: { pointerEvents: 'none' } });
