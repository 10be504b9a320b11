import { boolean, named, required } from 'sarvo_api';

/** True for the lender's own staff. */
export const xTest = required(named('X-Test', boolean));
