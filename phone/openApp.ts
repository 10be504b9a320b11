import { afterEach, beforeEach, expect, jest } from '@jest/globals';
import type { RemoteMessage } from '@react-native-firebase/messaging';
import type * as Library from '@testing-library/react-native/pure';
import type { NotificationRequestInput } from 'expo-notifications';
import type { ComponentType } from 'react';
import type * as ReactNative from 'react-native';
import type { Customer } from '../sandbox/index.ts';

declare global {
  /** See `PhoneEnvironment.cjs`. */
  var phone: {
    readonly customers: readonly Customer[];
    /** Where its files lie. */
    readonly folder: string;
    readonly sandboxUrl: string;
    /** The keychain. */
    readonly secureEntries: Map<string, string>;
    readonly push: {
      readonly token: string;
      readonly shown: NotificationRequestInput[];
      readonly listeners: {
        readonly received?: (message: RemoteMessage) => void;
        readonly tapped?: (message: RemoteMessage) => void;
        readonly tappedOwn?: (response: object) => void;
        readonly background?: (message: RemoteMessage) => Promise<void>;
      };
      /** By which the customer opened the app. Android tells of it again when it brings the app back. */
      tappedAtLaunch?: RemoteMessage;
    };
    endApp(): void;
    erase(): Promise<void>;
  };
}

type AppStateListener = (state: ReactNative.AppStateStatus) => void;

let takeOffScreen: () => Promise<void> = async () => {};

async function close(): Promise<void> {
  await takeOffScreen();
  phone.endApp();
}

/** What the phone's clock is ahead, for time that a test does not wait for. In milliseconds. */
let ahead = 0;
const { now } = Date;
Date.now = () => now() + ahead;

/** The app's reports of what nothing caught. */
const uncaught: unknown[] = [];

const write = console.error;

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation((...values) => {
    if (/^(Zone level|Error in bloc)/.test(String(values[0]))) uncaught.push(values);
    write(...values);
  });
});

afterEach(async () => {
  await close();
  await phone.erase();
  expect(uncaught.splice(0)).toEqual([]);
});

/** The system starts the app's code, as it does for a message too. Nothing is on screen. */
export async function wakeApp(): Promise<ComponentType> {
  await close();
  jest.resetModules();
  const { AppRegistry }: typeof ReactNative = require('react-native');
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('../packages/tiro_app/main');
  return register.mock.lastCall?.[1]() as ComponentType;
}

/** Starts the app anew, as after closing it, or opens the one that was woken. What the phone stored stays. */
export async function openApp(woken?: ComponentType) {
  const App = woken ?? (await wakeApp());
  const { AppState }: typeof ReactNative = require('react-native');
  const listeners = new Set<AppStateListener>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener: AppStateListener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const library: typeof Library = require('@testing-library/react-native/pure');
  const { createElement } = require('react');
  takeOffScreen = library.cleanup;
  library.configure({ asyncUtilTimeout: 60_000 });
  const user = library.userEvent.setup({ delay: 0 });
  await library.render(createElement(App));

  const { act, fireEvent, screen, waitFor } = library;
  const app = {
    act,
    fireEvent,
    screen,
    waitFor,
    press: async (name: string | RegExp) => user.press(await screen.findByRole('button', { name })),
    check: async (name: string | RegExp) => user.press(await screen.findByRole('checkbox', { name })),
    type: async (label: string, text: string) => user.paste(await screen.findByLabelText(label), text),
    /** Another app is in front for a while. `look` sees what the list of open apps shows meanwhile. */
    leaveFor: async (seconds: number, look = () => {}) => {
      const tell = (state: ReactNative.AppStateStatus) =>
        act(() => {
          for (const listener of listeners) listener(state);
        });
      await tell('background');
      look();
      ahead += seconds * 1000;
      await tell('active');
    },
    /** Android closes the window of an app that is left by Back. Its code goes on, and `openApp` opens another. */
    closeWindow: () => library.cleanup(),
    /** By the first words of the customer's situation. */
    signIn: async (situation: string) => {
      const customer = phone.customers.find((it) => it.situation.startsWith(situation));
      if (!customer) throw new Error(`No test customer has ${situation}`);
      await app.press('Tiếp tục với tư cách khách');
      await user.press(await screen.findByTestId('__homeScreenAppBarLoginRegisterButton__'));
      await app.type('Số điện thoại/Tên đăng nhập', customer.phoneNumber);
      await app.unlock(customer.password);
    },
    enterPassword: async (password: string) => {
      await app.type('Mật khẩu', password);
      await app.press('Đăng nhập');
    },
    unlock: async (password: string) => {
      await app.enterPassword(password);
      // Home, or the consent that some are asked for before they see it.
      await screen.findByTestId(/^__(homeScreenAppBarInboxButton|legalConsentScaffold)__$/);
    },
  };
  return app;
}
