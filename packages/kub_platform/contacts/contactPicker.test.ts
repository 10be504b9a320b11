/*
 * Hands the iPhone picker contacts with different parts of a name, and checks the joined name and
 * the number that come back.
 */
import { expect, test, vi } from 'vitest';
import { contactPicker } from './contactPicker.ts';

const picked = vi.hoisted(() => vi.fn());
vi.mock('expo-contacts/legacy', () => ({ presentContactPickerAsync: picked }));

/**
 * The written number and its bare digits differ, so the test shows that the written one is passed
 * on.
 */
const number = { id: '1', label: 'mobile', number: '0912 345 678', digits: '0912345678', countryCode: 'vn' };

// A contact with a company alone has no part to join, and its name is undefined rather than an
// empty text.
test.each([
  [{ firstName: 'An', middleName: 'Văn', lastName: 'Nguyễn' }, 'Nguyễn Văn An'],
  [{ firstName: 'Chị Hoa' }, 'Chị Hoa'],
  [{ company: 'Tarvel' }, undefined],
])('of %o, an iPhone tells the number and the name %s', async (names, fullName) => {
  picked.mockResolvedValue({
    id: '5A',
    contactType: 'person',
    imageAvailable: false,
    ...names,
    phoneNumbers: [number],
  });
  expect(await contactPicker?.()).toEqual({ fullName, phoneNumbers: ['0912 345 678'] });
});
