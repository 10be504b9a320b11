/*
 * Finds, starts, places and removes flows in the set `world.selfcare.flows`, where at most one per
 * customer is meant to be open for a given application. Starting builds the new flow first, since
 * the journey's `complete` settles which application it is for, and only then looks for an earlier
 * one to judge, copy from and replace. A lookup isn't a mere read: it can move a flow to an
 * interruption, or create one for a test customer.
 */
import type { Account } from '../identity/IdentityState.ts';
import { malformed, refusal } from '../replies.ts';
import type { World } from '../World.ts';
import { Flow } from './Flow.ts';
import { elementOf } from './form.ts';
import { loanSignature } from './loanSignature/loanSignature.ts';
import { loanUnified } from './loanUnified/loanUnified.ts';

const journeys = [loanUnified, loanSignature];

/** The customer's last one that is meant, perhaps at its end. Test customers stand somewhere in the loan application. */
export function findFlow(
  world: World,
  account: Account,
  name: string,
  isMeant: (flow: Flow) => boolean = () => true,
): Flow | undefined {
  // Set by test data: the step at which this customer is to stand.
  const { application } = account;
  const flows = [...world.selfcare.flows].filter(
    ({ journey, customer }) => journey.name === name && customer === account,
  );
  // A set keeps the order of insertion, so this is the flow added most recently.
  const flow = flows.findLast(isMeant);
  const interruption = flow?.journey.interruption?.(flow);
  // A flow that already stands there is left alone; `moveTo` would give it a new phase and restart
  // its clock at each lookup.
  if (interruption && flow?.step !== interruption) flow?.moveTo(interruption);
  // Only a customer without a single flow in the loan application is placed by `application.step`.
  // Where flows exist but `isMeant` turns them down, the result is undefined.
  if (flows.length > 0 || !application || name !== loanUnified.name) return flow;
  return standAt(world, account, application.step);
}

/** A contract has a signature of its own. Whoever names none means their only application, or the last contract. */
export const isSameApplication =
  (wanted: Flow['initData']) =>
  ({ initData }: Flow): boolean =>
    wanted.ApplicationCode === undefined || wanted.ApplicationCode === initData.ApplicationCode;

export function startFlow(world: World, account: Account, name: string, initData: Flow['initData']): Flow {
  const journey = journeys.find((it) => it.name === name);
  if (!journey) throw refusal(404, { message: `there is no workflow ${name}` });
  const { flows } = world.selfcare;
  const flow = new Flow(world, journey, account, journey.complete?.(initData, account) ?? initData);
  const last = findFlow(world, account, name, isSameApplication(flow.initData));
  // This comes before `last` is deleted, so a customer who is turned away keeps the earlier flow.
  if (journey.isClosed?.(flow, last)) throw refusal(412, { message: `${name} can't be started now` });
  if (last) {
    // Only the fields of the profile step are carried over; the other answers begin again at their
    // initial values.
    if (journey.profile) flow.recall(last, elementOf(journey.profile, last));
    // Flows for another `ApplicationCode` aren't in `last`, and stay.
    flows.delete(last);
  }
  flows.add(flow);
  return flow;
}

/** Puts a customer at any step of the loan application. */
export function standAt(world: World, account: Account, step: string): Flow {
  const steps = [...loanUnified.steps, ...loanUnified.asides].map(({ id }) => id);
  // An unknown step is refused before the customer's present flow is removed.
  if (!steps.includes(step)) throw malformed(`the steps are ${steps.join(', ')}`);
  const flow = new Flow(world, loanUnified, account, { productType: 'ACL' }, step);
  removeFlows(world, account, loanUnified.name);
  world.selfcare.flows.add(flow);
  return flow;
}

/** As if the customer had never begun. */
export function forgetFlow(world: World, account: Account, name: string): void {
  // Without this, the next `findFlow` would find no flow and put the customer back at
  // `application.step`.
  account.application = undefined;
  removeFlows(world, account, name);
}

function removeFlows({ selfcare: { flows } }: World, account: Account, name: string): void {
  // A set allows deleting the current entry while it is being walked through.
  for (const flow of flows) if (flow.customer === account && flow.journey.name === name) flows.delete(flow);
}
