/*
 * Plays a journey for the app: it starts or resumes a flow, takes answers, moves between steps and
 * writes the form to show. `submit` and `save` first locate the flow by its phase, then store the
 * answers, and only then check them, so refused answers are still remembered. `prepare` sends the
 * phase that the next call must bring along and records in `flow.shown` what the app has, which
 * lets `save` reply with the changed elements alone. Refusals are thrown as replies.
 */
import { stringifyJson } from 'sarvo_http/json';
import type {
  SaveFormRequestV2,
  WorkflowInitRequestV2,
  WorkflowResponseV2,
  WorkflowUpdateResponseV2,
} from 'selfcareapi/workflow';
import { malformed, refusal } from '../replies.ts';
import { type Caller, customer } from '../selfcare/Caller.ts';
import { type Element, elementsIn, fieldsIn, writeElements, writeForm } from './Element.ts';
import { type Answer, Field } from './Field.ts';
import type { Flow } from './Flow.ts';
import { findFlow, isSameApplication, startFlow } from './flows.ts';
import { elementOf, formOf, goBackEvent } from './form.ts';
import type { Complaint } from './Journey.ts';

/** A step as the app submits or saves it. */
export interface Sent {
  /**
   * Must equal the flow's current phase, or `locate` refuses the call.
   */
  readonly phaseIdentification?: string | undefined;
  readonly body: SaveFormRequestV2;
}

/** Starts the journey, or takes it up where the customer left it. */
export function run(caller: Caller, name: string, request?: WorkflowInitRequestV2): WorkflowResponseV2 {
  const { initItems } = request ?? { initItems: [] };
  const initData = Object.fromEntries(initItems.map(({ key = '', value = '' }) => [key, value]));
  const last = findFlow(caller.world, customer(caller), name, isSameApplication(initData));
  // A flow that has reached an end step is not resumed; a new one is started instead.
  const isUnderWay = last && !last.step.isEnd;
  return show(
    caller,
    isUnderWay ? takeUp(last, initData) : startFlow(caller.world, customer(caller), name, initData),
  );
}

function takeUp(flow: Flow, initData: Flow['initData']): Flow {
  // With 60 seconds to wait and 12.4 spent, 47.6 is rounded up to 48. A step without
  // `secondsToWait` gives zero or less and lets the customer in.
  const secondsLeft = Math.ceil((flow.step.secondsToWait ?? 0) - flow.secondsInStep);
  if (secondsLeft > 0) throw refusal(429, { message: 'busy' }, { 'Retry-After': String(secondsLeft) });
  // Set before `isDone`, `following` and `detour` are used, since they work on this flow.
  flow.wanted = initData;
  if (flow.step.isDone?.(flow)) flow.moveTo(flow.following);
  const { steps, detour } = flow.journey;
  // Only a main step can be left for a detour; a flow already in an aside stays there.
  const aside = steps.includes(flow.step) ? detour?.(flow) : undefined;
  if (aside) flow.moveTo(aside);
  return flow;
}

/** Takes the answers and gives the next step. */
export function submit(caller: Caller, name: string, sent: Sent): WorkflowResponseV2 {
  const flow = locate(caller, name, sent);
  takeAnswers(flow, sent.body);
  if (flow.get(goBackEvent)) {
    // Cleared before leaving, or the next submit would go back again. The check is skipped, so a
    // customer can go back from a step with wrong answers.
    flow.set(goBackEvent, false);
    flow.goBack();
    return show(caller, flow);
  }
  refuse(flow, flow.step.check?.(flow));
  // A step without `isDone` is finished once its check passes. One whose `isDone` says false, such
  // as a waiting page, is shown again.
  if (flow.step.isDone?.(flow) ?? true) flow.moveTo(flow.following);
  return show(caller, flow);
}

/** Takes the answers and tells what looks different now. */
export function save(caller: Caller, name: string, sent: Sent): WorkflowUpdateResponseV2 {
  const flow = locate(caller, name, sent);
  const answered = takeAnswers(flow, sent.body);
  // The rest may still be to come, also a part that the app has opened again.
  const completions = new Set([...elementsIn(formOf(flow))].map(({ isCompleted }) => isCompleted));
  // Complaints about fields that this call did not send are dropped, as are those about completion
  // flags.
  refuse(
    flow,
    flow.step.check?.(flow).filter(([field]) => answered.has(field) && !completions.has(field)),
  );
  completeParts(flow, answered);
  // Must be read before `prepare`, which replaces it with the new form; afterwards nothing would
  // seem changed.
  const known = flow.shown;
  const form = prepare(caller, flow);
  // Elements are compared as whole JSON texts, so one changed property brings back the entire
  // element.
  const formElements = writeElements(form, flow.get).filter((it) => !known.has(stringifyJson(it)));
  return { succeeded: true, errors: [], formElements };
}

/** The id of what the app should be showing by now. `flowId`: of one that was begun by its application. */
export function currentState(caller: Caller, name: string, flowId: string | undefined): string {
  // Without a `flowId`, each id is compared with itself and so matches.
  const flow = findFlow(caller.world, customer(caller), name, ({ id }) => id === (flowId || id));
  if (!flow) return '';
  // Looks ahead without moving the flow, so asking for the state does not change it.
  const step = flow.step.isDone?.(flow) ? flow.following : flow.step;
  return elementOf(step, flow).id ?? '';
}

function show(caller: Caller, flow: Flow): WorkflowResponseV2 {
  const form = prepare(caller, flow);
  return { formType: 'loanWorkflow', form: writeForm(form, flow.get) };
}

function prepare({ headers, language, origin }: Caller, flow: Flow): Element {
  headers.set('X-Workflow-Phase-Identification', flow.phase);
  headers.set('X-Flow-Identification', flow.id);
  // Language and origin are set before the form is built, so that its elements can use those of
  // this call.
  flow.language = language;
  flow.origin = origin;
  const form = formOf(flow);
  flow.shown = new Set(writeElements(form, flow.get).map(stringifyJson));
  return form;
}

/** The flow, if the app is in the same step. */
function locate(caller: Caller, name: string, sent: Sent): Flow {
  const last = findFlow(caller.world, customer(caller), name);
  if (!last) throw refusal(404, { message: `${name} is not under way` });
  if (!sent.phaseIdentification) throw malformed('X-Workflow-Phase-Identification is missing');
  // The app may name an older flow; otherwise the last one is meant.
  const flowId = caller.sentHeader('X-Flow-Identification') || last.id;
  const flow = findFlow(caller.world, customer(caller), name, ({ id }) => id === flowId);
  if (flow && sent.phaseIdentification === flow.phase) {
    // The phase fits, but an end step takes no answers, so the call ends with an empty 204.
    if (flow.step.isEnd) throw refusal(204);
    return flow;
  }
  throw refusal(409, { message: `${name} is in another phase: ${(flow ?? last).step.id}` });
}

/** All or, where one is none that this step can take, nothing. */
function takeAnswers(flow: Flow, { formId, values }: SaveFormRequestV2): ReadonlySet<Field> {
  const form = formOf(flow);
  if (formId !== form.id) throw malformed(`the form is ${form.id}, not ${formId}`);
  const fields = fieldsIn(form);
  // Reads every answer before the loop below stores any, so one bad value leaves the flow
  // untouched. If a field is sent twice, the later value stays.
  const answers = values.map(({ id, property, value }): [Field, Answer | null] => {
    const name = `${id}.${property}`;
    const field = fields.get(name);
    if (!field) throw malformed(`${name} is nothing that can be changed in the step ${flow.step.id}`);
    const answer = field.read(value ?? '');
    // `undefined` means unreadable, whereas null is a proper answer and gets stored.
    if (answer === undefined) throw malformed(`${name} must be ${field.kind}, not "${value}"`);
    return [field, answer];
  });
  for (const [field, answer] of answers) flow.set(field, answer);
  return new Set(answers.map(([field]) => field));
}

/** The app says that a part is completed only with the next one that it saves, which may never come. */
function completeParts(flow: Flow, answered: ReadonlySet<Field>): void {
  const missing = new Set(flow.step.check?.(flow).map(([field]) => field));
  for (const element of elementsIn(formOf(flow))) {
    // The flag is set apart from the other fields because the check may complain about the flag
    // itself, and that must not keep the part from being completed.
    const { isCompleted, ...rest } = element;
    if (!(isCompleted instanceof Field)) continue;
    const fields = [...fieldsIn(rest as Element).values()];
    // A part is completed when this call answered one of its fields and none of them has a
    // complaint: saving `employer.name` as `ABC` is enough for the employer.
    if (fields.some((it) => answered.has(it)) && !fields.some((it) => missing.has(it)))
      flow.set(isCompleted, true);
  }
}

function refuse(flow: Flow, complaints: readonly Complaint[] = []): void {
  if (complaints.length === 0) return;
  // Complaints hold field objects, while the app knows names. Turning the map around leads from
  // the salary field to `income.salary`, which is split into component and property.
  const names = new Map([...fieldsIn(formOf(flow))].map(([name, field]) => [field, name]));
  const validationErrors = complaints.map(([field, vietnamese, english]) => {
    const [componentId, componentPropertyName] = names.get(field)?.split('.') ?? [];
    const errorMessage = [
      { languageCode: 'vn', text: vietnamese },
      { languageCode: 'en', text: english },
    ];
    return { componentId, componentPropertyName, errorMessage };
  });
  throw refusal(422, { validationErrors });
}
