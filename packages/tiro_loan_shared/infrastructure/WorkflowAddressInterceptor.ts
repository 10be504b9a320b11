import type { WorkflowAddressStorage } from 'sarvo_dynamic_forms/workflow';
import type { HttpInterceptor, HttpRequest } from 'sarvo_http';
import { isTrustedAddress } from 'tiro_api';

/** Sends the calls of workflows to the address that a developer has chosen for them. */
export class WorkflowAddressInterceptor implements HttpInterceptor {
  readonly #addresses: Pick<WorkflowAddressStorage, 'getBaseUrl'>;

  constructor(addresses: Pick<WorkflowAddressStorage, 'getBaseUrl'>) {
    this.#addresses = addresses;
  }

  async onRequest(request: HttpRequest): Promise<HttpRequest> {
    if (!request.path.includes('/multiworkflow/')) return request;
    const baseUrl = await this.#addresses.getBaseUrl();
    return isTrustedAddress(baseUrl) ? { ...request, baseUrl } : request;
  }
}
