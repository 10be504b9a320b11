import { expect, test } from 'vitest';
import { PicturesCubit } from './PicturesCubit.ts';

function setUp(count: number) {
  const deleted: string[] = [];
  let finished: readonly string[] | undefined;
  const cubit = new PicturesCubit(count, {
    deletePicture: async (picture) => void deleted.push(picture),
    finish: (pictures) => {
      finished = pictures;
    },
  });
  return { cubit, deleted, finished: () => finished };
}

test('each face is photographed in turn, and all go to the caller in their order', async () => {
  const { cubit, deleted, finished } = setUp(2);
  await cubit.take(async () => 'blurred');
  await cubit.retake();
  await cubit.take(async () => 'front');
  cubit.confirm();
  expect(cubit.state.index).toBe(1);
  await cubit.take(async () => 'back');
  cubit.confirm();
  cubit.close();
  expect(finished()).toEqual(['front', 'back']);
  expect(deleted).toEqual(['blurred']);
});

test('whoever leaves early leaves no picture behind, not even one that is being taken', async () => {
  const { cubit, deleted } = setUp(2);
  await cubit.take(async () => 'front');
  cubit.confirm();
  const taking = cubit.take(async () => 'back');
  cubit.close();
  await taking;
  expect(deleted).toEqual(['front', 'back']);
});

test('a second tap takes no second picture, and a camera that fails can be tried again', async () => {
  const { cubit } = setUp(1);
  await expect(cubit.take(() => Promise.reject(new Error('busy')))).rejects.toThrow('busy');
  await Promise.all([cubit.take(async () => 'first'), cubit.take(async () => 'second')]);
  expect(cubit.state.pictures).toEqual(['first']);
});

test('who taps twice hands the pictures over once, and takes none of them back', async () => {
  const { cubit, deleted, finished } = setUp(1);
  await cubit.take(async () => 'front');
  cubit.confirm();
  cubit.confirm();
  await cubit.retake();
  expect(finished()).toEqual(['front']);
  expect(deleted).toEqual([]);
});
