import { consoleOutput } from './consoleOutput.ts';
import { crashlyticsOutput } from './crashlyticsOutput.ts';
import { crashReporter } from './crashReporter';
import { fileOutput } from './fileOutput.ts';
import type { LogConsole } from './LogConsole.ts';
import { logFile } from './logFile';
import { SarvoLogger } from './SarvoLogger.ts';

/** The app's log. It reaches the crash reporter, the console, the testers' screen and, on phones, a file. */
export function createLogger(screen: LogConsole): SarvoLogger {
  const outputs = [
    ...(crashReporter ? [crashlyticsOutput(crashReporter)] : []),
    consoleOutput,
    screen.output,
    ...(logFile ? [fileOutput(logFile)] : []),
  ];
  return new SarvoLogger('i', (record) => {
    for (const output of outputs) output(record);
  });
}
