import type { PendingActionModel } from 'sarvo_shared_core';

/** The app link that opens what a pending action asks for. `webBaseUrl` ends in "/". */
export function deeplinkUrl(webBaseUrl: string, { id, type, metadata }: PendingActionModel): string {
  if (type === 'transactionSignature') return `${webBaseUrl}${type}/${encodeURIComponent(id)}`;
  const isDescribed = type === 'signContract' || type === 'loanPending';
  return webBaseUrl + type + (isDescribed ? queryOf(metadata) : '');
}

function queryOf(metadata: PendingActionModel['metadata'] = {}): string {
  const parameters = Object.entries(metadata).map((parameter) => parameter.map(encodeURIComponent).join('='));
  return parameters.length === 0 ? '' : `?${parameters.join('&')}`;
}
