/*
 * Checks that pictures of a card are fetched only when the customer has no fresh ones, can be
 * fetched again after a failure, and are removed on closing. `open` stands in for the device with
 * the set `kept`, which holds every picture stored and not yet deleted.
 */
import { err, ok } from 'neverthrow';
import { settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { BiometricsFailure } from '../../domain/cards/BiometricsFailure.ts';
import type { IdCardRepository } from '../../infrastructure/cards/idCardRepository.ts';
import { CardPicturesCubit } from './CardPicturesCubit.ts';

function open({ taken = {}, lost = 0 }: { taken?: { frontSideUriPath?: string }; lost?: number } = {}) {
  let failures = lost;
  const kept = new Set<string>();
  // The first `lost` requests fail and later ones succeed. The content is the name of the side, so
  // a stored picture tells which side it shows.
  const getThumbnailIdCard = vi.fn<IdCardRepository['getThumbnailIdCard']>(async (_, side) =>
    failures-- > 0 ? err(BiometricsFailure.networkIssue()) : ok(new TextEncoder().encode(side)),
  );
  const cubit = new CardPicturesCubit(
    { uploadedImageId: 'image', ...taken },
    {
      repository: { getThumbnailIdCard },
      keepPicture: async (content) => {
        const picture = `kept ${new TextDecoder().decode(content)}`;
        kept.add(picture);
        return picture;
      },
      deletePicture: async (picture) => void kept.delete(picture),
    },
  );
  return { cubit, kept, getThumbnailIdCard };
}

const both = { front: 'kept front', back: 'kept back' };

test('who has just photographed a document with one side misses no other', async () => {
  // A front picture alone keeps the constructor from loading; had it asked for the back, the two
  // failures would show in `hasFailed`.
  const { cubit, getThumbnailIdCard } = open({ taken: { frontSideUriPath: 'taken' }, lost: 2 });
  await settled();
  expect(cubit.state).toMatchObject({ front: 'taken', hasFailed: false });
  expect(getThumbnailIdCard).not.toHaveBeenCalled();
});

test('pictures that are lost on the way can be asked for again', async () => {
  const { cubit } = open({ lost: 1 });
  // The front is asked for first and takes the one failure. The second `load` asks for the front
  // alone, as the back is already there.
  await vi.waitFor(() => expect(cubit.state).toMatchObject({ back: 'kept back', hasFailed: true }));
  void cubit.load();
  await vi.waitFor(() => expect(cubit.state).toMatchObject({ ...both, hasFailed: false }));
});

test("nobody's card stays on the device, not even one that arrives late", async () => {
  const late = open();
  // Closed before any answer has come, so `#receive` itself must delete what it stores afterwards;
  // `close` deletes only what had been received by then.
  late.cubit.close();
  const seen = open();
  await vi.waitFor(() => expect(seen.cubit.state).toMatchObject(both));
  seen.cubit.close();
  await vi.waitFor(() => expect([...late.kept, ...seen.kept]).toEqual([]));
  expect(late.cubit.state.front).toBeUndefined();
});
