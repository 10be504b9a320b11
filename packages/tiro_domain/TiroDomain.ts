import { ChildPackage } from 'sarvo_core';

/** Brings the texts of the values that several products share. */
export class TiroDomain extends ChildPackage {
  readonly name = 'TiroDomain';

  registerDependencies(): void {}
}
