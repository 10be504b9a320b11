import { refusal } from '../replies.ts';
import { type Caller, customer } from '../selfcare/Caller.ts';
import { Flow } from './Flow.ts';
import { loanSignature } from './loanSignature/loanSignature.ts';
import { loanUnified } from './loanUnified/loanUnified.ts';

const journeys = [loanUnified, loanSignature];

const keyOf = (caller: Caller, name: string) => `${customer(caller).id} ${name}`;

/** The customer's last one, perhaps at its end. Test customers stand somewhere in the loan application. */
export function findFlow(caller: Caller, name: string): Flow | undefined {
  const { application } = customer(caller);
  const { flows } = caller.world.selfcare;
  const flow = flows.get(keyOf(caller, name));
  if (flow || !application || name !== loanUnified.name) return flow;
  return startFlow(caller, name, { productType: application.productType }, application.step);
}

export function startFlow(caller: Caller, name: string, initData: Flow['initData'], step?: string): Flow {
  const journey = journeys.find((it) => it.name === name);
  if (!journey) throw refusal(404, { message: `there is no workflow ${name}` });
  const { flows } = caller.world.selfcare;
  const flow = new Flow(caller.world, journey, customer(caller), initData, step);
  const key = keyOf(caller, name);
  if (journey.isClosed?.(flow, flows.get(key)))
    throw refusal(412, { message: `${name} can't be started now` });
  flows.set(key, flow);
  return flow;
}

/** As if the customer had never begun. */
export function forgetFlow(caller: Caller, name: string): void {
  customer(caller).application = undefined;
  caller.world.selfcare.flows.delete(keyOf(caller, name));
}
