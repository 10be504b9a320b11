export { titleOf } from './presentation/pendingActions/kinds.ts';
export { PendingAction } from './presentation/pendingActions/PendingAction.tsx';
export { PendingActionBanner } from './presentation/pendingActions/PendingActionBanner.tsx';
export { PendingActionsTracking } from './presentation/pendingActions/PendingActionsTracking.ts';
