/*
 * Shows the HTTP exchanges the inspector reports, one expandable record for each. Every list it
 * emits replaces the one before.
 */
import { useState } from 'react';
import { useDependency } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { type HttpExchange, HttpInspectorToken } from 'tiro_api';
import { RecordList } from './RecordList.tsx';

export function HttpInspectorScreen() {
  const inspector = useDependency(HttpInspectorToken);
  const [exchanges, setExchanges] = useState<readonly HttpExchange[]>([]);
  useSubscription(inspector.exchanges, setExchanges);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title="HTTP Inspector" />}
      body={<RecordList records={exchanges.map(toRecord)} />}
    />
  );
}

function toRecord(exchange: HttpExchange) {
  // The fields named here stay out of the rest; startedAt and response are put back to open and
  // close the details.
  const { id, method, endpoint, response, failure, startedAt, ...details } = exchange;
  // A status wins over a failure, and the ellipsis stands while there is neither: "200 GET" or "…
  // GET" before the endpoint.
  const outcome = response?.status ?? failure ?? '…';
  return {
    key: String(id),
    title: `${outcome} ${method} ${endpoint}`,
    details: JSON.stringify({ startedAt, ...details, response }, null, 2),
  };
}
