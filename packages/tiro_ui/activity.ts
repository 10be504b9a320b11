// Apart from the inputs, for who hears them: the app's start needs it without them.
export { IActivityReport } from './inputs/IActivityReport.ts';
