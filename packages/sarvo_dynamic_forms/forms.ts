// The elements that all workflows share, and the form made of them. Drawing them is another matter.
export { MultiWorkflowFormManager } from './application/MultiWorkflowFormManager.ts';
export { DirectDebit } from './domain/elements/DirectDebit.ts';
export { DynamicForm } from './domain/elements/DynamicForm.ts';
export { ErrorMessage } from './domain/elements/ErrorMessage.ts';
export { type ErrorType, JourneyError } from './domain/elements/JourneyError.ts';
export { MultiWorkFlowForm } from './domain/elements/MultiWorkFlowForm.ts';
export { StepForm } from './domain/elements/StepForm.ts';
export { StringValueHolder } from './domain/elements/StringValueHolder.ts';
