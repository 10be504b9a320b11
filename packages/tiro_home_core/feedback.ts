export { feedbackJourneys } from './infrastructure/feedbackServices.ts';
export { showFeedbackOverlay } from './presentation/feedback/showFeedback.tsx';
