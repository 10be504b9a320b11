/*
 * Drives the set-password screen through its real bloc, with only the request replaced by a
 * promise that the test settles itself. Each test types into the fields, presses confirm, and then
 * answers with a success or a failure to see where the screen goes. An answer has to come after a
 * submit, because only a sent request installs the resolver.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { err, ok, type Result } from 'neverthrow';
import { SetPasswordFailure } from 'sarvo_auth';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { IEnvironmentConfigRepository, vietnam } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import { SetPasswordBloc } from '../../application/setPassword/SetPasswordBloc.ts';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { SetPasswordScreen } from './SetPasswordScreen.tsx';

const environment = { config: vietnam.environmentConfigSeed } as IEnvironmentConfigRepository;
/**
 * Meets all three hints; without the @ it would fail the one about a special character.
 */
const password = 'Xuan@2026';

class TestBloc extends SetPasswordBloc<string> {
  /**
   * Does nothing until a request has been posted.
   */
  answer = (_: Result<string, SetPasswordFailure>) => {};

  protected post = () =>
    new Promise<Result<string, SetPasswordFailure>>((resolve) => {
      // Each request replaces the resolver, so an answer settles the latest one. That lets a test
      // refuse the first attempt and accept the second.
      this.answer = resolve;
    });
}

async function openSetPassword() {
  const bloc = new TestBloc({ environment, passwordLength: { getPasswordLength: async () => 6 } });
  const onSuccess = vi.fn();
  const navigator = await openScreen(
    <SetPasswordScreen
      bloc={bloc}
      hasWaitingView
      texts={{ title: 'Title', heading: 'Heading', subtitle: '' }}
      onSuccess={onSuccess}
    />,
    {
      isSecond: true,
      register: (di) => {
        di.registerSingleton(IEnvironmentConfigRepository, environment);
        di.registerSingleton(RegistrationLegalLogData, {});
        di.registerSingleton(IFeatureFlagRepository, {
          isEnabledCached: () => false,
        } as unknown as IFeatureFlagRepository);
      },
    },
  );
  // Looks up the resolver at call time, and runs inside act so that the state changes it sets off
  // are rendered before the test goes on.
  const answer = (result: Result<string, SetPasswordFailure>) => act(async () => bloc.answer(result));
  return { navigator, onSuccess, answer };
}

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const type = (label: string, text: string) => fireEvent.change(field(label), { target: { value: text } });
const press = (name: string) => tap(screen.getByRole('button', { name }));

async function submit() {
  type('Mật khẩu', password);
  type('Nhập lại mật khẩu', password);
  await press('Xác nhận');
}

test('nothing can be sent before both fields hold the same good password', async () => {
  await openSetPassword();
  const confirm = () => screen.getByRole('button', { name: 'Xác nhận' }).getAttribute('aria-disabled');
  // Both fields match, so only the missing special character can hold the button back.
  type('Mật khẩu', 'Xuan2026');
  type('Nhập lại mật khẩu', 'Xuan2026');
  screen.getByText('Mật khẩu không hợp lệ');
  expect(confirm()).toBe('true');
  type('Mật khẩu', password);
  // The second field still holds the earlier text, so correcting the first turns a refusal into a
  // mismatch.
  screen.getByText('Mật khẩu không khớp');
  expect(confirm()).toBe('true');
  type('Nhập lại mật khẩu', password);
  expect(confirm()).not.toBe('true');
  expect(screen.getAllByRole('img', { name: 'Đạt' })).toHaveLength(3);
});

test('a refused password can be changed; a good one is not left by Back', async () => {
  const { navigator, onSuccess, answer } = await openSetPassword();
  await submit();
  await answer(err(SetPasswordFailure.usedOldPassword()));
  await press('Đã hiểu');
  expect(field('Mật khẩu').value).toBe(password);
  await press('Xác nhận');
  // The second request is still unanswered here, and Back is refused for as long as it is.
  expect(navigator.maybePop()).toBe(false);
  await answer(ok('account'));
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith('account', password);
  expect(screen.queryByLabelText('Mật khẩu')).toBeNull();
});

test('who goes back from a lost connection finds the password still typed', async () => {
  const { answer } = await openSetPassword();
  await submit();
  await answer(err(SetPasswordFailure.unexpected()));
  // Declining the dialog sends nothing again and brings back the fields, with their text kept by
  // the screen.
  await press('Quay lại');
  expect(field('Mật khẩu').value).toBe(password);
});

test('an account that this device has no room for leads to the sign-in', async () => {
  const { answer } = await openSetPassword();
  await submit();
  await answer(err(SetPasswordFailure.reachedMaximumAccountAllowed()));
  await press('Đã hiểu');
  expect(screen.getByText('AuthLandingScreen')).toBeTruthy();
});
