/*
 * Tests the three services that sit on the native device module, each given a fake one through its
 * constructor. Counting the calls to the fake shows what is shared or kept between requests, and
 * the returned values show how numbers are normalised and accounts filtered.
 */
import type { PhoneNumberConfig } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { describe, expect, it, vi } from 'vitest';
import type { IDeviceData } from './IDeviceData.ts';
import { ImeiService } from './ImeiService.ts';
import { SimService } from './SimService.ts';
import { UserEmailService } from './UserEmailService.ts';

const format = { example: '', mask: '' };
const kind = { national: format, international: format };
/**
 * `normalizePhone` reads the length, the pattern and the phone code. The formats are there for the
 * type.
 */
const vietnam: PhoneNumberConfig = {
  phoneNumberLength: 10,
  phoneNumberPattern: /^0\d{9}$/,
  country: { region: 'VN', countryName: 'Vietnam', phoneCode: '84', mobile: kind, fixedLine: kind },
};

/**
 * Each member has a default, so a test names only what it needs. The spread comes last, or the
 * defaults would win.
 */
const device = (data: Partial<IDeviceData>): IDeviceData => ({
  getImeis: async () => null,
  getPhoneNumberHint: async () => null,
  getAllAccounts: async () => [],
  getNextSms: async () => null,
  getAppSignature: async () => '',
  getInstallReferrer: () => Promise.reject(new Error('No store')),
  ...data,
});

describe("the SIM's phone number", () => {
  // The American number has no "+84" to replace and doesn't fit the pattern, which leaves the
  // fallback of the last ten digits.
  it.each([
    ['090 123 4567', '0901234567'],
    ['+84 901 234 567', '0901234567'],
    ['+1 555 012 34567', '5501234567'],
    [null, null],
  ])('%s is written %s', (picked, national) => {
    expect(new SimService(recordingLogger(), vietnam, null).normalizePhone(picked)).toBe(national);
  });

  it('is asked for once at a time, and does not reach the log', async () => {
    const getPhoneNumberHint = vi.fn(async () => '0901234567');
    const logger = recordingLogger();
    const service = new SimService(logger, vietnam, device({ getPhoneNumberHint }));
    const ask = () => service.getPhoneNumberFromGoogleApi();
    // Both calls start before either is answered, so they get the same promise and the picker is
    // shown once.
    expect(await Promise.all([ask(), ask()])).toEqual(['0901234567', '0901234567']);
    expect(getPhoneNumberHint).toHaveBeenCalledTimes(1);
    // By now the shared request has been cleared, so this call reaches the device again.
    await ask();
    expect(getPhoneNumberHint).toHaveBeenCalledTimes(2);
    expect(logger.lines.join()).not.toContain('0901234567');
  });
});

it('IMEI numbers are read until there is an answer, and then kept', async () => {
  const getImeis = vi.fn().mockResolvedValueOnce(null).mockResolvedValue(['1', '2']);
  const service = new ImeiService(device({ getImeis }));
  // The calls run one after the other. The first answer, null, is not kept, so the second call
  // asks again; the third is served from the field.
  expect([await service.getImeis(), await service.getImeis(false), await service.getImeis()]).toEqual([
    null,
    ['1', '2'],
    ['1', '2'],
  ]);
  // Two calls for three questions, and the caller's `false` is passed on to the device.
  expect(getImeis.mock.calls).toEqual([[true], [false]]);
  // Without a device the answer is an empty list, which unlike null is final.
  expect(await new ImeiService(null).getImeis()).toEqual([]);
});

it("the accounts' e-mail addresses are listed once each", async () => {
  // "Chat" has no @ and is dropped. The repeated address stays where it first stood.
  const getAllAccounts = async () => ['a@b.vn', 'Chat', 'a@b.vn', 'c.d@e.com'];
  expect(await new UserEmailService(device({ getAllAccounts })).getUserEmails()).toEqual([
    'a@b.vn',
    'c.d@e.com',
  ]);
});
