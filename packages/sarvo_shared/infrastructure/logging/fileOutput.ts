import { inTurn } from 'sarvo_bloc';
import type { ILogFile } from './ILogFile.ts';
import type { LogOutput } from './SarvoLogger.ts';

/** Writes one record after the other; nobody waits for it, and a full disk costs the records only. */
export function fileOutput(file: ILogFile): LogOutput {
  const write = inTurn();
  return ({ line }) => {
    write(() => file.append(`${line}\n`)).catch((error: unknown) => console.warn('Error writing log', error));
  };
}
