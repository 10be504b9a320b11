/*
 * Follows a selfie from the introduction through the camera and the preview to the back-end, with
 * each way of the journey and each kind of failure. `setUp` wires a cubit to a fake `device`,
 * whose fields a test may change between steps because the fakes read them at the time of the
 * call. What the cubit does to the outside is collected in `counts`, `deleted`, `told` and `sent`.
 * Most tests call `begin` first, since `confirm` does nothing until a good picture is in the
 * preview.
 */
import { err, ok } from 'neverthrow';
import { settled, testFlags } from 'sarvo_shared_core/testing';
import type { InnovatricsSelfieArguments, SelfieResult } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import type { LivenessSelfie } from '../../domain/selfie/ILivenessCamera.ts';
import { SelfieFailure } from '../../domain/selfie/SelfieFailure.ts';
import type { SelfieUpload } from '../../infrastructure/selfie/selfieRepository.ts';
import { type CameraAccess, SelfieCubit, type SelfieProblem } from './SelfieCubit.ts';

const good: LivenessSelfie = {
  picture: 'me.jpg',
  passiveLivenessFaceDetectScore: 0.6,
  passiveLivenessScore: 0.9,
};
const journey: InnovatricsSelfieArguments = { flowInstanceId: 'loan', flowStage: 'BOD', countryCode: 'vn' };
/** The customer has taken one before. */
const earlier = { selfieUuid: 'id-0', isDocumentUpload: true };

function setUp(changes: Partial<InnovatricsSelfieArguments> = {}) {
  const counts = new Map<string, number>();
  const deleted: string[] = [];
  const told: SelfieProblem[] = [];
  const sent: Pick<SelfieUpload, 'attempt' | 'byPassScore' | 'isExpired' | 'uuid'>[] = [];
  const device = {
    selfie: good as LivenessSelfie | undefined,
    access: 'granted' as CameraAccess,
    answers: [] as SelfieFailure[],
    isLockHeld: false,
    givesScores: true,
    photographed: 0,
    isExpired: false,
    isPictureLost: false,
    fails: false,
    whenReady: Promise.resolve(true),
    result: undefined as SelfieResult | 'nothing' | undefined,
  };
  const cubit = new SelfieCubit(
    { ...journey, ...changes },
    {
      camera: {
        // A getter, so that a test can still switch the scores off after the cubit has been built.
        get givesScores() {
          return device.givesScores;
        },
        prepare: () => device.whenReady,
        async takeSelfie() {
          // The cubit catches whatever is thrown here, so a lock that isn't held open shows up in
          // a test as 'cameraFailed' and not as this assertion.
          expect(device.isLockHeld).toBe(true);
          device.photographed += 1;
          if (device.fails) throw new Error('The SDK is gone');
          return device.selfie;
        },
        release: () => {},
      },
      repository: {
        getSettings: async () => ok({ faceDetectThreshold: 0.5, livenessThreshold: 0.5 }),
        getPicture: async () =>
          device.isPictureLost ? err(SelfieFailure.unexpected()) : ok(new Uint8Array([1])),
        isExpired: async () => ok(device.isExpired),
        async save(upload) {
          sent.push(upload);
          // Each upload uses up one queued failure; once the queue is empty, uploads succeed.
          const answer = device.answers.shift();
          return answer ? err(answer) : ok('id-1');
        },
      },
      attempts: {
        countOf: async (flow) => counts.get(flow) ?? 0,
        setCountOf: async (flow, count) => void counts.set(flow, count),
      },
      flags: testFlags().repository,
      logger: { e: vi.fn() },
      allowCamera: async () => device.access,
      holdLockOpen() {
        device.isLockHeld = true;
        return () => {
          device.isLockHeld = false;
        };
      },
      keepPicture: async () => 'stored.jpg',
      deletePicture: async (picture) => void deleted.push(picture),
      async tell(problem) {
        told.push(problem);
        // The customer always tries again, so a `confirm` that is refused goes on to take a new
        // picture, and one that meets a network issue sends the same picture again.
        return true;
      },
      finish(result) {
        // 'nothing' tells a finish without a selfie from no finish at all. Closing the cubit here
        // is what makes it delete the picture on show.
        device.result = result ?? 'nothing';
        cubit.close();
      },
    },
  );
  return { cubit, device, counts, deleted, told, sent };
}

test('a good selfie goes to the back-end with its scores, and is gone from the device', async () => {
  const { cubit, device, deleted } = setUp();
  await cubit.begin();
  expect(cubit.state).toMatchObject({ step: 'preview', picture: 'me.jpg', quality: 'good' });
  expect(device.isLockHeld).toBe(false);
  // The second call finds `isProcessing` already set and returns, so only one upload is made.
  await Promise.all([cubit.confirm(), cubit.confirm()]);
  expect(device.result).toEqual({
    uuid: 'id-1',
    passiveLivenessFaceDetectScore: 0.6,
    passiveLivenessScore: 0.9,
  });
  expect(deleted).toEqual(['me.jpg']);
});

// Both thresholds are 0.5, but the face score may equal its threshold while the liveness score
// must exceed it. A missing score becomes NaN, and any comparison with NaN is false.
test.each([
  ['a face hardly seen', { passiveLivenessFaceDetectScore: 0.49 }, 'poor'],
  ['a face just seen', { passiveLivenessFaceDetectScore: 0.5 }, 'good'],
  ['a photo of a photo', { passiveLivenessScore: 0.5 }, 'poor'],
  ['a picture without a score', { passiveLivenessScore: undefined }, 'poor'],
  ['a score that is no number', { passiveLivenessScore: Number.NaN }, 'poor'],
])('%s', async (_, scores, quality) => {
  const { cubit, device, sent } = setUp();
  device.selfie = { ...good, ...scores };
  await cubit.begin();
  expect(cubit.state.quality).toBe(quality);
  await cubit.confirm();
  expect(sent).toHaveLength(quality === 'good' ? 1 : 0);
});

test('the back-end looks less strictly after three selfies that it has judged, lost ones not counted', async () => {
  const { cubit, device, counts, told, sent } = setUp({ countedFor: 'this sign-in' });
  const refused = SelfieFailure.refused('Quá tối');
  device.answers = [refused, SelfieFailure.networkIssue(), refused, refused];
  await cubit.begin();
  await cubit.confirm();
  expect(told).toEqual([refused]);
  for (let times = 0; times < 3; times++) await cubit.confirm();
  // Four calls of `confirm` make five uploads, because the lost one is repeated at once. It isn't
  // counted, so attempt 2 appears twice, and attempt 4 is the first above the strict limit of
  // three.
  expect(sent.map(({ attempt, byPassScore }) => [attempt, byPassScore])).toEqual([
    [1, false],
    [2, false],
    [2, false],
    [3, false],
    [4, true],
  ]);
  // The count is kept under `countedFor`, not under the flow 'loan', which serves only when
  // `countedFor` is absent.
  expect([...counts]).toEqual([['this sign-in', 4]]);
  expect(device.result).toMatchObject({ uuid: 'id-1' });
});

test('a camera that fails locks the app again and says so', async () => {
  const { cubit, device, told } = setUp();
  device.fails = true;
  await cubit.begin();
  // The lock is restored in a `finally`, so an SDK that throws can't leave the app unlocked.
  expect([device.isLockHeld, told, cubit.state.step]).toEqual([false, ['cameraFailed'], 'instruction']);
});

test('whoever refuses the camera hears why it is needed, and can think again', async () => {
  const refused = setUp();
  refused.device.access = 'refused';
  await refused.cubit.begin();
  expect([refused.told, refused.cubit.state.step]).toEqual([['cameraRefused'], 'instruction']);
  const refusedForGood = setUp();
  refusedForGood.device.access = 'refusedForGood';
  await refusedForGood.cubit.begin();
  expect(refusedForGood.cubit.state.step).toBe('cameraAccessDenied');
});

test('whoever leaves the camera without a picture is back at its introduction', async () => {
  const { cubit, device } = setUp();
  device.selfie = undefined;
  await cubit.begin();
  expect(cubit.state.step).toBe('instruction');
});

test('a selfie that nobody measured is left to the back-end', async () => {
  const { cubit, device } = setUp();
  // The settings were already requested when the cubit was built, but without scores `take`
  // accepts the picture and doesn't compare it with them.
  device.givesScores = false;
  device.selfie = { picture: 'me.jpg' };
  await cubit.begin();
  await cubit.confirm();
  expect(device.result).toEqual({ uuid: 'id-1' });
});

test('an earlier selfie is shown, and can be kept or taken again', async () => {
  const kept = setUp(earlier);
  await kept.cubit.begin();
  expect(kept.cubit.state).toMatchObject({ step: 'preview', picture: 'stored.jpg' });
  await kept.cubit.confirm();
  expect([kept.device.result, kept.sent]).toEqual([{ uuid: 'id-0' }, []]);
  const { cubit, deleted } = setUp(earlier);
  await cubit.begin();
  // Taking a new picture deletes the stored one before the camera opens, so only one lies on the
  // device at a time.
  await cubit.take();
  expect(cubit.state).toMatchObject({ picture: 'me.jpg', quality: 'good' });
  expect(deleted).toEqual(['stored.jpg']);
});

test('an earlier selfie whose picture does not load can be kept all the same', async () => {
  const { cubit, device } = setUp(earlier);
  device.isPictureLost = true;
  await cubit.begin();
  // The quality is still 'good' without a picture, which is what lets `confirm` go on with the
  // earlier uuid.
  expect(cubit.state).toMatchObject({ step: 'preview', picture: undefined });
  await cubit.confirm();
  expect(device.result).toEqual({ uuid: 'id-0' });
});

test('a new selfie that the customer took back is not sent in place of the earlier one', async () => {
  const { cubit, device, sent } = setUp(earlier);
  await cubit.begin();
  await cubit.take();
  // The camera is left without a picture this time. `take` has already forgotten the selfie before
  // it, else the last `confirm` would upload that one instead of keeping 'id-0'.
  device.selfie = undefined;
  await cubit.take();
  await cubit.begin();
  await cubit.confirm();
  expect([device.result, sent]).toEqual([{ uuid: 'id-0' }, []]);
});

test('no camera opens for who has left while it was made ready', async () => {
  const { cubit, device, deleted } = setUp();
  const ready = Promise.withResolvers<boolean>();
  device.whenReady = ready.promise;
  const taking = cubit.begin();
  // Lets `begin` get as far as waiting for the camera, so that the closing falls in the middle of
  // `prepare`.
  await settled();
  cubit.close();
  ready.resolve(true);
  await taking;
  expect([device.photographed, deleted]).toEqual([0, []]);
});

test.each([
  ['lenient', true],
  [undefined, false],
] as const)(
  'one that is no longer valid is taken again; the back-end hears why in the %s way: %s',
  async (way, isExpired) => {
    const { cubit, device, sent } = setUp({ ...earlier, way });
    device.isExpired = true;
    await cubit.begin();
    expect(cubit.state.picture).toBe('me.jpg');
    await cubit.confirm();
    // Both ways name the selfie to be replaced, but `isExpired` is passed on only where the
    // journey has a `way`.
    expect(sent).toMatchObject([{ uuid: 'id-0', isExpired }]);
  },
);

test('where the customer presses the shutter, a person looks at the second picture', async () => {
  const { cubit, device, counts, sent } = setUp({ way: 'manual' });
  device.answers = [SelfieFailure.refused(), SelfieFailure.refused('Quá tối', '422')];
  await cubit.begin();
  for (let times = 0; times < 3; times++) await cubit.confirm();
  // The count starts at 3 and each picture adds one, so the first is sent as 4. The second is 5,
  // which is above 4 and sets `byPassScore`. Its code 422 adds one more, and the next picture
  // makes it 7.
  expect(sent.map(({ attempt, byPassScore }) => [attempt, byPassScore])).toEqual([
    [4, false],
    [5, true],
    [7, true],
  ]);
  // Those that the phone judges are counted anew.
  expect(counts.size).toBe(0);
});

test('after three refusals, the lenient way lets any picture pass', async () => {
  const { cubit, device, counts } = setUp({ way: 'lenient' });
  // In the lenient way a refusal counts only with code 422 or 503, so the first of these leaves
  // the count unset and the second makes it 1.
  device.answers = [SelfieFailure.refused(undefined, '500'), SelfieFailure.refused('Quá tối', '422')];
  await cubit.begin();
  await cubit.confirm();
  expect(counts.get('loan')).toBeUndefined();
  // The picture already in the preview is still the good one, so the next `confirm` can send it;
  // this one is used by the retake that follows the refusal.
  device.selfie = { ...good, passiveLivenessScore: 0 };
  await cubit.confirm();
  expect(counts.get('loan')).toBe(1);
  expect(cubit.state.quality).toBe('poor');
  // The next attempt would be number 4, above the limit of three, so even a liveness score of 0
  // passes as 'good'.
  counts.set('loan', 3);
  await cubit.take();
  expect(cubit.state.quality).toBe('good');
});

test('an earlier selfie that the customer may not keep is not shown, but replaced', async () => {
  // `begin` goes straight to the camera without `isDocumentUpload`, yet the upload still names the
  // earlier selfie, because the constructor took its uuid from the journey.
  const { cubit, sent } = setUp({ ...earlier, isDocumentUpload: false });
  await cubit.begin();
  expect(cubit.state.picture).toBe('me.jpg');
  await cubit.confirm();
  expect(sent).toMatchObject([{ uuid: 'id-0' }]);
});

test.each([
  [undefined, 'id-0'],
  ['lenient', undefined],
  ['manual', ''],
] as const)('after a failure, a selfie taken in the %s way replaces %s', async (way, uuid) => {
  const { cubit, device, sent } = setUp({ ...earlier, isDocumentUpload: false, way });
  device.answers = [SelfieFailure.refused(undefined, '400')];
  await cubit.begin();
  await cubit.confirm();
  await cubit.confirm();
  // The first upload names 'id-0' in all three ways; what the second one names depends on the way
  // alone, since `#send` changes it after a failure only where a `way` is set.
  expect(sent.map((it) => it.uuid)).toEqual(['id-0', uuid]);
});
