export type { Done } from './infrastructure/begun/isListed.ts';
export {
  askToLeaveIt,
  type Operation,
  type OrderEnd,
  type OrderScreen,
  once,
} from './presentation/begun/once.ts';
export { followReading, tellByScreen, tellDone, tellEnds } from './presentation/begun/tellEnds.ts';
export { useOrder } from './presentation/begun/useOrder.ts';
export { whenRead } from './presentation/begun/whenRead.ts';
