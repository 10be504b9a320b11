import { useSarvoCore } from 'sarvo_core';
import { ReportErrorHost } from 'tiro_tracking/reportError';
import { journeyReports } from '../infrastructure/JourneyReports.ts';

/** Sends the lender what the app did before an application could not start. */
export function UloReportErrorScreen() {
  const { di } = useSarvoCore();
  return <ReportErrorHost send={() => journeyReports(di).send()} />;
}
