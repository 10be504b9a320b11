import type { Account } from '../identity/IdentityState.ts';
import { malformed, refusal } from '../replies.ts';
import type { World } from '../World.ts';
import { Flow } from './Flow.ts';
import { loanSignature } from './loanSignature/loanSignature.ts';
import { loanUnified } from './loanUnified/loanUnified.ts';

const journeys = [loanUnified, loanSignature];

const keyOf = ({ id }: Account, name: string) => `${id} ${name}`;

/** The customer's last one, perhaps at its end. Test customers stand somewhere in the loan application. */
export function findFlow(world: World, account: Account, name: string): Flow | undefined {
  const { application } = account;
  const flow = world.selfcare.flows.get(keyOf(account, name));
  const interruption = flow?.journey.interruption?.(flow);
  if (interruption && flow?.step !== interruption) flow?.moveTo(interruption);
  if (flow || !application || name !== loanUnified.name) return flow;
  return standAt(world, account, application.step);
}

export function startFlow(world: World, account: Account, name: string, initData: Flow['initData']): Flow {
  const journey = journeys.find((it) => it.name === name);
  if (!journey) throw refusal(404, { message: `there is no workflow ${name}` });
  const { flows } = world.selfcare;
  const flow = new Flow(world, journey, account, journey.complete?.(initData, account) ?? initData);
  const key = keyOf(account, name);
  if (journey.isClosed?.(flow, flows.get(key)))
    throw refusal(412, { message: `${name} can't be started now` });
  flows.set(key, flow);
  return flow;
}

/** Puts a customer at any step of the loan application. */
export function standAt(world: World, account: Account, step: string): Flow {
  const steps = [...loanUnified.steps, ...loanUnified.asides].map(({ id }) => id);
  if (!steps.includes(step)) throw malformed(`the steps are ${steps.join(', ')}`);
  const flow = new Flow(world, loanUnified, account, { productType: 'ACL' }, step);
  world.selfcare.flows.set(keyOf(account, loanUnified.name), flow);
  return flow;
}

/** As if the customer had never begun. */
export function forgetFlow(world: World, account: Account, name: string): void {
  account.application = undefined;
  world.selfcare.flows.delete(keyOf(account, name));
}
