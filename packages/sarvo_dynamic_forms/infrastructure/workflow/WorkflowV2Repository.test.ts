import { ImeiServiceToken } from 'kub_platform';
import { createSandbox } from 'sandbox';
import { TestBackEnd } from 'sarvo_auth/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { JourneyError, MultiWorkFlowForm, MultiWorkflowFormManager, StepForm } from '../../forms.ts';
import { createWorkflowApp } from '../../testing/createWorkflowApp.ts';
import { IWorkflowV2Repository, type Workflow, WorkflowFailure, type WorkflowPlace } from '../../workflow.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
beforeEach(() => backEnd.reset());
afterEach(async () => {
  expect((await backEnd.requests()).filter(({ malformed }) => malformed)).toEqual([]);
});
afterAll(backEnd.stop);

const loan = 'loan-unified';
const form = 'loan_unified';

async function start(username?: string) {
  const { locator, lines } = await createWorkflowApp({ url: backEnd.url, username });
  const workflows = locator.get(IWorkflowV2Repository);
  const workflow = workflows.named(loan);
  /** Of the last form that came. */
  let place: WorkflowPlace = {};
  const keepPlace = (reply: Reply) =>
    reply.andTee((step) => {
      place = step.place;
    });
  const run = async (initData: Record<string, string>) => keepPlace(await workflow.runWorkflow(initData));
  const submit = async (...values: { id: string; property: string; value: string }[]) =>
    keepPlace(await workflow.continueWorkflow({ place, formId: form, values }));
  const save = () => workflow.updateFlow({ place, formId: form, values: [] });
  return { locator, lines, workflows, run, submit, save };
}

type Reply = Awaited<ReturnType<Workflow['runWorkflow']>>;

/** What the reply's form shows. */
const shownBy = (reply: Reply): { readonly '@name': string } =>
  JSON.parse(reply._unsafeUnwrap().dynamicForm).stepForms[0].child;

const calls = async () => (await backEnd.requests('/v2/multiworkflow')).map(({ headers }) => headers);

test('the back-end tells what the application is for', async () => {
  const { workflows, run } = await start();
  await run({ productType: 'ACL', offerId: '7' });
  expect((await workflows.getFlowData(loan))._unsafeUnwrap()).toMatchObject([
    { loanType: 'ACL', journeyType: 'ACL', selectedOfferId: '7' },
  ]);
});

test.each([
  ['khoa.trinh14', 'rejection'],
  ['yen.ta15', 'cancellation'],
])('%s is told of the %s, and done with it', async (username, errorType) => {
  const { run, submit } = await start(username);
  const { dynamicForm } = (await run({}))._unsafeUnwrap();
  const forms = new MultiWorkflowFormManager({ w: (message) => expect.unreachable(message) });
  forms.init(dynamicForm, [MultiWorkFlowForm, StepForm, JourneyError]);
  expect(forms.getFormId()).toBe(form);
  expect(forms.getCurrentStep()?.child).toMatchObject({ errorType, terminate: false });
  const confirmed = await submit({ id: errorType, property: 'terminate', value: 'true' });
  expect(confirmed._unsafeUnwrap().dynamicForm).toContain('completion');
  expect((await submit())._unsafeUnwrapErr()).toEqual(WorkflowFailure.noNextStep());
});

test('who asks for another loan decides which application to finish', async () => {
  const { run, submit } = await start();
  const card = { productType: 'VCC' };
  await run({ productType: 'ACL' });
  const underWay = shownBy(await submit());
  expect(shownBy(await run(card))).toMatchObject({ '@name': 'confirmAction' });
  expect(shownBy(await submit())).toEqual(underWay);
  await run(card);
  const other = await submit({ id: 'confirmAction', property: 'terminateWorkflow', value: 'true' });
  expect(shownBy(other)).toMatchObject({
    '@name': 'workflowRedirection',
    workflowPath: loan,
    initItems: [{ key: 'productType', value: 'VCC' }],
  });
  expect(shownBy(await run(card))).toMatchObject({ id: 'welcome' });
});

test('each step goes with the place in the workflow and what is known of the device', async () => {
  const { run, submit, locator } = await start();
  await run({});
  await submit();
  vi.spyOn(locator.get(ImeiServiceToken), 'getImeis').mockRejectedValue(new Error('no permission'));
  await run({});
  const [first, next, again] = await calls();
  expect(first).toMatchObject({ latitude: '10.5', longitude: '106.25', imei: '[1, 2]', deviceid: 'phone-1' });
  expect(first).toHaveProperty('deviceos');
  expect(next).toHaveProperty('x-flow-identification');
  expect(next).toHaveProperty('x-workflow-phase-identification');
  // A new run has nothing to do with the flow before.
  expect(again).not.toHaveProperty('x-flow-identification');
  expect(again).not.toHaveProperty('imei');
});

test('a step that the customer left on another device must be started anew', async () => {
  const phone = await start();
  const tablet = await start();
  await phone.run({ productType: 'ACL' });
  await tablet.run({});
  await tablet.submit();
  expect((await phone.submit())._unsafeUnwrapErr()).toEqual(WorkflowFailure.differentPhase());
});

test('who comes back too soon is told when to', async () => {
  const { run } = await start('quang.vu12');
  const busy = (await run({}))._unsafeUnwrapErr();
  expect(busy).toEqual(WorkflowFailure.retryAfter(20));
  await backEnd.control('POST clock', { advanceSeconds: 20 });
  expect((await run({})).isOk()).toBe(true);
});

test('who is not signed in submits nothing', async () => {
  const { run, submit, locator } = await start();
  await run({});
  vi.spyOn(locator.get(ICurrentUserRepository), 'isCurrentUserAnonymous').mockResolvedValue(true);
  expect((await submit())._unsafeUnwrapErr()).toEqual(WorkflowFailure.anonymous());
  expect(await calls()).toHaveLength(1);
});

const refused = { validationErrors: [{ componentId: 'income', componentPropertyName: 'value' }] };

test.each([
  ['run', { status: 412 }, WorkflowFailure.initFailed()],
  ['run', { status: 429 }, WorkflowFailure.retryAfter()],
  ['run', { status: 409 }, WorkflowFailure.unauthenticated()],
  ['run', { drop: 'reply' }, WorkflowFailure.networkIssue()],
  ['continue', { status: 422, body: refused }, WorkflowFailure.validationsError(refused)],
  ['continue', { status: 422, body: { validationErrors: 'all' } }, WorkflowFailure.unexpected()],
  ['continue', { status: 400 }, WorkflowFailure.unexpected()],
  ['continue', { status: 404 }, WorkflowFailure.unauthenticated()],
  ['continue', { status: 429 }, WorkflowFailure.unexpected()],
  ['continue', { status: 500 }, WorkflowFailure.unexpected()],
  ['update', { status: 404 }, WorkflowFailure.stateNotFound()],
  ['update', { status: 409 }, WorkflowFailure.differentPhase()],
  ['update', { status: 204 }, WorkflowFailure.unexpected()],
  ['flow-instances', { status: 500, times: 2 }, WorkflowFailure.unexpected()],
  ['flow-instances', { status: 200, body: { instances: 'all' } }, WorkflowFailure.unexpected()],
  ['state-reset', { status: 500 }, WorkflowFailure.unexpected()],
])('%s answered with %j', async (call, fault, failure) => {
  const { workflows, run, submit, save } = await start();
  await backEnd.control('POST faults', { path: `/v2/multiworkflow/${loan}/${call}`, ...fault });
  const results = {
    run: () => run({}),
    continue: () => submit(),
    update: save,
    'flow-instances': () => workflows.getFlowData(loan),
    'state-reset': () => workflows.resetWorkflow(loan),
  };
  expect((await results[call as keyof typeof results]())._unsafeUnwrapErr()).toEqual(failure);
});
