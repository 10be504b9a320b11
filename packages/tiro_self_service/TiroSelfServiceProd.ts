import { TiroSelfServiceCore } from 'tiro_self_service_core';

/** Self-service as Vietnam has it. */
export class TiroSelfServiceProd extends TiroSelfServiceCore {
  readonly name = 'TiroSelfServiceProd';
}
