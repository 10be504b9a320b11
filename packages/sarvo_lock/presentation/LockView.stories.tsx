/*
 * Shows the lock view in three states with fixed data and no bloc: locked, blocked for a time, and
 * confirming a deletion.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { LockState } from '../application/LockBloc.ts';
import { LockView } from './LockView.tsx';

const meta = { title: 'Screens/Lock', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
/**
 * Stories name only what differs from this, as `Screen` spreads their state over it. The empty
 * password leaves the login button without an action in all of them.
 */
const start: LockState = {
  isLoading: false,
  password: '',
  failureOrSuccess: undefined,
  biometrics: [],
  maskedUsername: '09****5678',
  username: '0912345678',
  nickname: 'Tuyết',
  userId: '7',
  timeToBlockAccount: undefined,
};

interface ScreenProps {
  readonly state?: Partial<LockState>;
  readonly confirms?: string;
}

function Screen({ state, confirms }: ScreenProps) {
  return (
    <LockView
      state={{ ...start, ...state }}
      confirms={confirms}
      biometricIcon="fingerprint_android_outline"
      isUsernamePhone
      onPasswordChanged={act}
      onSubmit={act}
      onBiometric={act}
      onSwitchUser={act}
      onForgotten={act}
      onUnblock={act}
      onUnblocked={act}
    />
  );
}

export const Locked: StoryObj = { render: () => <Screen /> };
/**
 * Any time set here makes the view pass it on for the countdown and withhold the submit.
 */
export const Blocked: StoryObj = { render: () => <Screen state={{ timeToBlockAccount: 299_000 }} /> };
export const Confirmation: StoryObj = { render: () => <Screen confirms="Xoá tài khoản" /> };
