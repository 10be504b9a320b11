import { inTurn } from 'sarvo_bloc';

/** Runs tasks one after another. */
export const oneAtATime = (_name: string) => inTurn();
