/*
 * Shows the lines of the log console as records, titled with their first 80 characters and opening
 * to the full line.
 */
import { useState } from 'react';
import { useDependency } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { LogConsoleToken } from '../../infrastructure/logging/LogConsole.ts';
import { RecordList } from './RecordList.tsx';

const longestTitle = 80;

export function LogConsoleScreen() {
  const console = useDependency(LogConsoleToken);
  const [lines, setLines] = useState<readonly string[]>([]);
  useSubscription(console.lines, setLines);
  // Keys count down, 3, 2, 1 for three lines, so a line keeps its key when a newer one is put in
  // front.
  const records = lines.map((line, index) => ({
    key: String(lines.length - index),
    title: line.slice(0, longestTitle),
    details: line,
  }));
  return <SarvoScaffold appBar={<SarvoAppBar title="Logs" />} body={<RecordList records={records} />} />;
}
