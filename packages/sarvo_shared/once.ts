export { askToLeaveIt } from './presentation/begun/askToLeaveIt.ts';
export type { MayOpen } from './presentation/begun/once.ts';
export { followReading, tellByScreen, tellEnds } from './presentation/begun/tellEnds.ts';
export { useOrder } from './presentation/begun/useOrder.ts';
