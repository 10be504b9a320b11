export { Bloc } from './Bloc.ts';
export { BlocObserver } from './BlocObserver.ts';
export { Cubit, type Transition } from './Cubit.ts';
export { useBloc, useBlocListener } from './hooks.ts';
export { isEqual } from './isEqual.ts';
export { copyWith, record } from './record.ts';
export { ScheduledBloc } from './ScheduledBloc.ts';
export { type CaseOf, caseOf, union } from './union.ts';
