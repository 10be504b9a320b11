/*
 * Checks who deletes the large picture: shrink keeps it when make gives back the same address, and
 * revokes it exactly once when make fails.
 */
import { expect, test, vi } from 'vitest';
import { shrink } from './shrink.ts';

test('of a picture that can’t be made smaller, nothing stays on the device', async () => {
  const revoke = vi.spyOn(URL, 'revokeObjectURL').mockReturnValue();
  const make = vi.fn(async (picture: string) => picture);
  expect(await shrink('blob:card', make)).toBe('blob:card');
  expect(revoke).not.toHaveBeenCalled();
  make.mockRejectedValueOnce(new Error('The device is full'));
  await expect(shrink('blob:card', make)).rejects.toThrow('full');
  expect(revoke).toHaveBeenCalledExactlyOnceWith('blob:card');
});
