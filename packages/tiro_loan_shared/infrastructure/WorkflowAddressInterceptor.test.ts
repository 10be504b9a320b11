/*
 * Checks when a stored address replaces the one in the request: the path must be that of a
 * workflow, and the address must be accepted.
 */
import type { HttpRequest } from 'sarvo_http';
import { expect, test } from 'vitest';
import { WorkflowAddressInterceptor } from './WorkflowAddressInterceptor.ts';

// The third row differs from the first in its scheme alone, and the request keeps its own address.
test.each([
  ['/v2/multiworkflow/loan-unified/run', 'https://workflows.example/', 'https://workflows.example/'],
  ['/v2/multiworkflow/loan-unified/run', '', 'https://api.example/'],
  ['/v2/multiworkflow/loan-unified/run', 'http://workflows.example/', 'https://api.example/'],
  ['/v2/loans', 'https://workflows.example/', 'https://api.example/'],
])('%s with the address "%s" goes to %s', async (path, stored, baseUrl) => {
  const interceptor = new WorkflowAddressInterceptor({ getBaseUrl: async () => stored });
  const request = { path, baseUrl: 'https://api.example/' } as HttpRequest;
  expect(await interceptor.onRequest(request)).toEqual({ path, baseUrl });
});
