import { act, fireEvent, screen } from '@testing-library/react';
import { UserApi } from 'identityapi/user';
import { HttpError } from 'sarvo_http';
import { testRequest } from 'sarvo_http/testing';
import { BegunStoreToken, EndFinders, EndFindersToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { IEnvironmentConfigRepository, vietnam } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import { AuthScreens } from '../../domain/screens.ts';
import { ChangePasswordSetPasswordScreen } from './ChangePasswordSetPasswordScreen.tsx';

const request = testRequest();
const refusal = (status: number, body: Record<string, string[]>) =>
  new HttpError('response', request, { response: { request, status, headers: {}, body } });

test('who went offline as the new password was taken, and sends it again, does not read that the old one is wrong', async () => {
  const change = vi
    .fn()
    .mockImplementationOnce(async () => {
      vi.spyOn(window.navigator, 'onLine', 'get').mockReturnValue(false);
      throw new HttpError('connection', request);
    })
    .mockRejectedValueOnce(new HttpError('connection', request))
    .mockRejectedValueOnce(refusal(403, {}))
    .mockRejectedValueOnce(refusal(400, { errors: ['usedOldPassword'] }));
  const navigator = await openScreen(<ChangePasswordSetPasswordScreen canGoBack />, {
    register(di) {
      di.registerSingleton(UserApi, { v2UsersChangePasswordPost: change } as never);
      di.registerSingleton(BegunStoreToken, testBegunStore());
      di.registerSingleton(EndFindersToken, new EndFinders());
      di.registerSingleton(IEnvironmentConfigRepository, { config: vietnam.environmentConfigSeed } as never);
    },
  });
  const success = vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);
  const press = async (name: string) => tap(await screen.findByRole('button', { name }));
  const passwords = ['Tiro@2026', 'Another@2026', 'Another@2026'];
  await act(async () => {
    for (const [index, field] of screen.getAllByLabelText(/^(Mật khẩu|Nhập lại)/).entries())
      fireEvent.change(field, { target: { value: passwords[index] } });
  });
  await press('Xác nhận');
  await press('Đã hiểu');
  await press('Xác nhận');
  await press('Gửi lại');
  await act(() => vi.waitFor(() => expect(success).toHaveBeenCalled()));
  expect(success.mock.calls[0]?.[0]).toBe(AuthScreens.PinPassSetSuccessScreen);
});
