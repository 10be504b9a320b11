/*
 * Covers both ends of shrink: a picture that comes back unchanged must survive, as it is the
 * result, while a failed compression deletes the large one and still passes the error on.
 */
import { expect, test, vi } from 'vitest';
import { shrink } from './shrink.ts';

test('of a picture that can’t be made smaller, nothing stays on the device', async () => {
  const revoke = vi.spyOn(URL, 'revokeObjectURL').mockReturnValue();
  const compressImage = vi.fn(async (picture: string) => picture);
  expect(await shrink('blob:card', { compressImage })).toBe('blob:card');
  expect(revoke).not.toHaveBeenCalled();
  compressImage.mockRejectedValueOnce(new Error('The device is full'));
  await expect(shrink('blob:card', { compressImage })).rejects.toThrow('full');
  expect(revoke).toHaveBeenCalledExactlyOnceWith('blob:card');
});
