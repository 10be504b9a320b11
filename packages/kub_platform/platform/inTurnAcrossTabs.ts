import { inTurn } from 'sarvo_bloc';

/** Runs tasks one after another. */
export const inTurnAcrossTabs = (_name: string) => inTurn();
