// What all workflows draw alike.
import {
  type ElementProps,
  type FormElementRenderer,
  FormElementView,
  renderer,
} from 'dynamic_forms/rendering';
import { DynamicForm, JourneyError, MultiWorkFlowForm, StepForm } from './forms.ts';
import { JourneyErrorView } from './presentation/JourneyErrorView.tsx';
import { StepFormView } from './presentation/StepFormView.tsx';

export { JourneyEndScreen } from './presentation/JourneyEndScreen.tsx';
export { JourneyErrorView };

export const workflowRenderers: readonly FormElementRenderer[] = [
  renderer(DynamicForm, ({ element }: ElementProps<DynamicForm>) => (
    <FormElementView element={element.form} isPage />
  )),
  renderer(
    MultiWorkFlowForm,
    ({ element: { currentStep } }: ElementProps<MultiWorkFlowForm>) =>
      currentStep && <FormElementView element={currentStep} isPage />,
  ),
  renderer(StepForm, StepFormView),
  renderer(JourneyError, JourneyErrorView),
];
