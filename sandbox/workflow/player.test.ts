/*
 * Tests how the player runs, saves and submits a small journey: an income step, a parents step
 * that only students need, and an end. The fields are shared constants, but their values live in
 * each flow, so every `start()` gives a fresh customer state. Answers are written as
 * `element.property` pairs and go through the same functions that serve the app.
 */
import { expect, test } from 'vitest';
import { findAccount } from '../identity/accounts.ts';
import type { Caller } from '../selfcare/Caller.ts';
import { createWorld } from '../World.ts';
import { flag, integer, oneOf, text } from './Field.ts';
import { Flow } from './Flow.ts';
import { type Journey, needs, type Step } from './Journey.ts';
import { run, save, submit } from './player.ts';

const salary = integer();
const student = flag();
const job = oneOf('Job', ['cook', 'driver']);
const isCompleted = flag();
const employerName = text();

const income: Step = {
  id: 'income',
  // `maximum` depends on `salary`, so saving one answer changes a second property. The nested
  // employer has an id of its own, and its answers are addressed as `employer.name`, not through
  // `income`.
  element: ({ get }) => ({
    '@name': 'income',
    id: 'income',
    salary,
    student,
    job,
    currency: 'VND',
    maximum: (get(salary) ?? 0) * 10,
    employer: { '@name': 'employer', id: 'employer', isCompleted, name: employerName },
  }),
  // A missing salary counts as 0 and is too low, while exactly 100 passes. The employer part must
  // be completed only once it has a name.
  check: (flow) => [
    ...((flow.get(salary) ?? 0) < 100
      ? ([[salary, 'Thu nhập quá thấp', 'The income is too low']] as const)
      : []),
    ...(flow.get(employerName)
      ? needs(isCompleted, 'Vui lòng điền mục này', 'Please fill this in')(flow)
      : []),
  ],
};

const parents: Step = {
  id: 'parents',
  isNeeded: ({ get }) => get(student) === true,
  element: { '@name': 'parents' },
};

const end: Step = { id: 'end', isEnd: true, element: { '@name': 'end' } };

const journey: Journey = { name: 'test', steps: [income, parents, end], asides: [] };

/**
 * The flow is added to the world by hand, so `submit` and `save` find it without a `run` before
 * them.
 */
function start() {
  const world = createWorld();
  const account = findAccount(world, 'mai.do01');
  if (!account) throw new Error('no such customer');
  const flow = new Flow(world, journey, account, {});
  world.selfcare.flows.add(flow);
  const caller: Caller = {
    world,
    account,
    language: 'en-VN',
    origin: '',
    // With no header sent, the player falls back to the customer's last flow.
    sentHeader: () => undefined,
    headers: new Headers(),
  };
  // Reads `flow.phase` at the time of the call, so an answer fits the step that the flow has
  // reached by then.
  const step = (values: Record<string, string>) => ({
    phaseIdentification: flow.phase,
    body: {
      formId: 'test',
      values: Object.entries(values).map(([name, value]) => {
        const [id, property] = name.split('.');
        return { id, property, value };
      }),
    },
  });
  return { caller, flow, step, submitted: (values = {}) => submit(caller, 'test', step(values)) };
}

/** The reply that a call ended with. */
const refusalOf = async (call: () => unknown) => {
  try {
    // If the call does not throw, the result is undefined and the expectations on the refusal
    // fail.
    call();
  } catch (error) {
    const { res } = error as { res: Response };
    return { status: res.status, ...(await res.json()) };
  }
};

test('a step that only some need is left out for the others', () => {
  const worker = start();
  worker.submitted({ 'income.salary': '100' });
  expect(worker.flow.step).toBe(end);
  const pupil = start();
  pupil.submitted({ 'income.salary': '100', 'income.student': 'true' });
  expect(pupil.flow.step).toBe(parents);
  // Going back is itself an answer, and it is handled before the step's check.
  pupil.submitted({ 'parentsStep.goBackEvent': 'true' });
  expect(pupil.flow.step).toBe(income);
});

test.each([
  [{ 'income.currency': 'USD' }, 'income.currency is nothing that can be changed in the step income'],
  [{ 'income.salary': '1.5' }, 'income.salary must be a whole number, not "1.5"'],
  [{ 'income.student': 'yes' }, 'income.student must be true or false, not "yes"'],
  [{ 'income.job': 'cook' }, 'income.job must be one of Job, not "cook"'],
])('%j is refused, and nothing of it is kept', async (wrong, message) => {
  const { flow, submitted } = start();
  // The good salary comes first, so finding null afterwards shows that all answers are read before
  // any is stored. In the row with `1.5`, the wrong salary replaces the 500.
  const refusal = await refusalOf(() => submitted({ 'income.salary': '500', ...wrong }));
  expect(refusal).toEqual({ status: 400, message });
  expect(flow.get(salary)).toBeNull();
});

test('a wrong answer keeps the customer where he is, and is not lost', async () => {
  const { flow, submitted, caller } = start();
  expect(await refusalOf(() => submitted({ 'income.salary': '50' }))).toMatchObject({
    status: 422,
    validationErrors: [
      {
        componentId: 'income',
        componentPropertyName: 'salary',
        errorMessage: [{ languageCode: 'vn' }, { text: 'The income is too low' }],
      },
    ],
  });
  expect(flow.step).toBe(income);
  // The 50 was stored before the check refused it, so taking the flow up again shows it.
  expect(JSON.stringify(run(caller, 'test').form)).toContain('"salary":50');
});

test('saving tells what looks different now, and complains only of what was saved', () => {
  const { caller, step, flow } = start();
  run(caller, 'test');
  // The salary is still missing here, but only `job` was answered, so that complaint is held back.
  expect(save(caller, 'test', step({ 'income.job': 'Job.cook' })).succeeded).toBe(true);
  const { formElements } = save(caller, 'test', step({ 'income.salary': '200' }));
  // Just the one element whose content changed comes back, and it comes whole: `maximum` is 200 ×
  // 10, and the unchanged `currency` is there too.
  expect(formElements).toMatchObject([{ id: 'income', salary: 200, maximum: 2000, currency: 'VND' }]);
  expect(flow.step).toBe(income);
});

test('a part that was saved is complete for whoever comes back, though the app did not say so yet', () => {
  const { caller, step, flow } = start();
  run(caller, 'test');
  save(caller, 'test', step({ 'income.salary': '200' }));
  // No field of the employer part was answered yet, so it stays open.
  expect(flow.get(isCompleted)).toBe(false);
  save(caller, 'test', step({ 'employer.name': 'ABC' }));
  expect(flow.get(isCompleted)).toBe(true);
});

test('a part that the app opens again keeps nobody from saving, but from going on', async () => {
  const { caller, step, submitted } = start();
  run(caller, 'test');
  save(caller, 'test', step({ 'income.salary': '200', 'employer.name': 'ABC' }));
  // Saving ignores complaints about completion flags, and since no other field of the part was
  // answered, the flag stays false. The submit below applies the full check and is refused.
  save(caller, 'test', step({ 'employer.isCompleted': 'false' }));
  expect(await refusalOf(() => submitted())).toMatchObject({
    validationErrors: [{ componentId: 'employer', componentPropertyName: 'isCompleted' }],
  });
});
