/*
 * Checks against a fake `react-native` that `launch` simply tries to open a link, and answers
 * false when `openURL` rejects.
 */
import { expect, test, vi } from 'vitest';
import { urlLauncher } from './urlLauncher.ts';

/**
 * With the colon, as `URL.protocol` has it.
 */
const installed = ['tel:', 'momo:'];

vi.mock('react-native', () => ({
  Linking: {
    // Rejects even for installed apps, so a `launch` that asked here first would fail the first
    // two rows.
    canOpenURL: () => Promise.reject(new Error('Add momo to LSApplicationQueriesSchemes')),
    openURL: async (url: string) => {
      if (!installed.includes(new URL(url).protocol)) throw new Error('Unable to open URL');
    },
  },
}));

test.each([
  ['tel:1900633633', true],
  ['momo://?action=pay', true],
  ['shopeevn://pay', false],
])('a phone opens %s where it has the app, whether or not it tells so before', async (url, isOpened) => {
  expect(await urlLauncher.launch(new URL(url))).toBe(isOpened);
});
