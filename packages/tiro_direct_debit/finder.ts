// The directory of Indian banks, and the screens that find a branch in it.

export { type BranchEntry, BranchForm, noBranch } from './application/finder/BranchForm.ts';
export type { DirectoryEntry } from './domain/finder/directory.ts';
export { FinderScreens } from './domain/finder/screens.ts';
export { bankIfscRepository } from './infrastructure/finder/bankIfscRepository.ts';
export { IfscInput } from './presentation/finder/IfscInput.tsx';
