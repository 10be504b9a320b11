/*
 * Checks what the page tells a customer whose change of password is refused, above all when an
 * earlier attempt may have gone through unheard. Each test queues the answers of a fake `UserApi`,
 * fills in the form through `fillIn`, and presses the Vietnamese buttons in order. The store of
 * begun work carries the memory of an earlier attempt, so a test can hand in one that is already
 * filled.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { UserApi } from 'identityapi/user';
import { HttpError, type JsonValue } from 'sarvo_http';
import { testRequest } from 'sarvo_http/testing';
import { BegunStoreToken, EndFinders, EndFindersToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { IEnvironmentConfigRepository, vietnam } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import { AuthScreens } from '../../domain/screens.ts';
import { ChangePasswordSetPasswordScreen } from './ChangePasswordSetPasswordScreen.tsx';

const request = testRequest();
/**
 * An error of kind `response` carries a status and a body, unlike the `connection` errors below,
 * where no answer arrived.
 */
const refusal = (status: number, body: JsonValue) =>
  new HttpError('response', request, { response: { request, status, headers: {}, body } });

const press = async (name: string) => tap(await screen.findByRole('button', { name }));

/** Opens the page and fills it in. */
async function fillIn(change: () => Promise<void>, begun = testBegunStore()) {
  const navigator = await openScreen(<ChangePasswordSetPasswordScreen canGoBack />, {
    register(di) {
      di.registerSingleton(UserApi, { v2UsersChangePasswordPost: change } as never);
      di.registerSingleton(BegunStoreToken, begun);
      di.registerSingleton(EndFindersToken, new EndFinders());
      di.registerSingleton(IEnvironmentConfigRepository, { config: vietnam.environmentConfigSeed } as never);
    },
  });
  // In the order of the fields on the page: the current password, the new one, and the new one
  // repeated. The label pattern has to match these three fields in that order.
  const passwords = ['Tiro@2026', 'Another@2026', 'Another@2026'];
  await act(async () => {
    for (const [index, field] of screen.getAllByLabelText(/^(Mật khẩu|Nhập lại)/).entries())
      fireEvent.change(field, { target: { value: passwords[index] } });
  });
  return navigator;
}

test('who went offline as the new password was taken, and sends it again, does not read that the old one is wrong', async () => {
  // The answers are used up in order, one for each call: two lost connections, a 403 for the old
  // password, then a 400 that says the new password equals the one in use. The last shows that the
  // change had been made, so the page should go on to success.
  const change = vi
    .fn()
    .mockImplementationOnce(async () => {
      // The device goes offline only once the first call is under way, so the page still sees a
      // connection when the button is pressed.
      vi.spyOn(window.navigator, 'onLine', 'get').mockReturnValue(false);
      throw new HttpError('connection', request);
    })
    .mockRejectedValueOnce(new HttpError('connection', request))
    .mockRejectedValueOnce(refusal(403, {}))
    .mockRejectedValueOnce(refusal(400, { errors: ['usedOldPassword'] }));
  const navigator = await fillIn(change);
  // Replaced by a stub, so that the success screen is not opened and its type can be read from the
  // call.
  const success = vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);
  await press('Xác nhận');
  await press('Đã hiểu');
  await press('Xác nhận');
  await press('Gửi lại');
  await act(() => vi.waitFor(() => expect(success).toHaveBeenCalled()));
  expect(success.mock.calls[0]?.[0]).toBe(AuthScreens.PinPassSetSuccessScreen);
});

test('who comes back after a change that they heard no more of, and is refused the old password, reads that the new one may hold', async () => {
  const begun = testBegunStore();
  // Recorded before the page opens, as if an earlier change had been sent and its outcome not
  // heard.
  await begun.begin({ kind: 'password', name: 'Mật khẩu', shownAt: 0, mayGoOn: async () => true });
  await fillIn(vi.fn().mockRejectedValue(refusal(403, {})), begun);
  await press('Xác nhận');
  await press('Đặt lại mật khẩu');
  const dialog = await screen.findByRole('dialog', { name: /^Thông tin đăng nhập không chính xác/ });
  expect(dialog.textContent).toContain('vui lòng dùng mật khẩu mới');
});

test('who changed nothing lately reads only that the password is wrong, and for how long it has locked the account', async () => {
  const lock = { lockedUntil: '2026-07-01T10:00:00Z', lockedSeconds: 300, causedLock: true };
  // The first refusal has an empty body and the second carries the lock, so the plain message and
  // the one about the lock appear in turn.
  await fillIn(vi.fn().mockRejectedValueOnce(refusal(403, {})).mockRejectedValueOnce(refusal(403, lock)));
  await press('Xác nhận');
  const dialog = await screen.findByRole('dialog', { name: /^Thông tin đăng nhập không chính xác/ });
  // Nothing was begun in this store, so there is no reason to suggest the new password.
  expect(dialog.textContent).not.toContain('mật khẩu mới');
  await press('Đã hiểu');
  await press('Xác nhận');
  await screen.findByRole('dialog', { name: /tạm thời bị khóa\.$/ });
  await press('Đã hiểu');
  // 300 seconds are 05:00. The pattern also accepts 04:50 to 04:59, since the clock may have moved
  // on before the check.
  expect(screen.getByRole('timer').textContent).toMatch(/04:5\d|05:00/);
});
