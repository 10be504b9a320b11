/*
 * Follows the data that the app collects about a customer for scoring, from their consent to its
 * upload and removal. installCollector puts a fake SDK in place before the app opens, and the
 * mocks note in mockAsked which permissions were asked for. The tests then wait with until() for
 * uploads and for files to go, since that work runs on behind the screen. What is expected differs
 * between Android, which has the collector, and iPhones.
 */
import { existsSync, writeFileSync } from 'node:fs';
import { gunzipSync } from 'node:zlib';
import { expect, jest, test } from '@jest/globals';
import { Platform } from 'react-native';
import { openApp } from './openApp';

/**
 * Jest moves its mocks above the imports and lets their factories use outer variables only if the
 * name begins with mock.
 */
const mockAsked: string[] = [];
jest.mock('expo-background-task', () => ({
  registerTaskAsync: async () => {},
  unregisterTaskAsync: async () => {},
}));
jest.mock('expo-calendar', () => ({ requestCalendarPermissions: async () => mockAsked.push('calendar') }));
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: async () => mockAsked.push('tracking'),
}));

const found = {
  version: 2,
  requestId: '1',
  entityName: 'CLIENT',
  eventName: 'REGULAR',
  templateId: 'REGULAR',
  timestamp: 1,
  batchId: '1',
  sourceName: 'DATASCORE',
  sourceValue: { eventCount: 3 },
  platform: 'ANDROID',
  identifications: [],
};

/** The collector's SDK, which writes what it finds into a file. */
function installCollector() {
  const file = `${phone.folder}/found.json`;
  const fetchData = jest.fn(async (_order: { readonly dataSets: object }) => {
    writeFileSync(file, JSON.stringify(found));
    return file;
  });
  const getRequiredPermission = async () => ['android.permission.READ_CALENDAR'];
  Object.assign(expo.modules, { datascore: { getRequiredPermission, fetchData } });
  return { file, fetchData };
}

async function until(isSo: () => boolean): Promise<void> {
  // Looks again every 50 ms, and only the test's timeout ends it if this never comes true.
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 50));
}

test('who agrees is looked at in the way of their phone, and nothing of it stays there', async () => {
  const { file, fetchData } = installCollector();
  const send = jest.spyOn(globalThis, 'fetch');
  const uploads = () => send.mock.calls.filter(([url]) => String(url).endsWith('upload-data'));
  const { screen, signIn, check, press } = await openApp();
  await signIn('is asked to allow');
  await check(/Tôi đồng ý/);
  // Ticking the box alone must neither ask for a permission nor collect anything. Only the button
  // below does.
  expect([mockAsked, fetchData.mock.calls]).toEqual([[], []]);
  await press('Đồng ý và tiếp tục');
  await screen.findByTestId('__homeScreenAppBarInboxButton__');
  // A call is listed as soon as it begins, so the kept file may still be there then. Both have to
  // be waited for.
  await until(() => uploads().length > 0 && !existsSync(`${phone.folder}/documents/datascore`));
  const sent = JSON.parse(gunzipSync(uploads()[0]?.[1]?.body as Uint8Array).toString());
  const isAndroid = Platform.OS === 'android';
  // Android sends the collector's own values, here an eventCount of 3, and an iPhone sends none.
  expect(sent.sourceValue).toEqual(isAndroid ? found.sourceValue : {});
  expect(mockAsked).toEqual(isAndroid ? ['calendar'] : ['calendar', 'tracking']);
  expect(existsSync(file)).toBe(false);
  // The collector may refuse what it doesn't know.
  const keys = fetchData.mock.calls.map(([{ dataSets }]) => Object.keys(dataSets));
  // One call with exactly these three keys is expected on Android, and no call elsewhere.
  expect(keys).toEqual(isAndroid ? [['id', 'eventCode', 'items']] : []);
});

test('what an earlier run of the app has kept for sending goes with the customer who signs out', async () => {
  const kept = `${phone.folder}/documents/datascore`;
  const { signIn } = await openApp();
  await signIn('one cash loan');
  // Written after signing in and before the restart, so the new run finds a file that it didn't
  // make. Only its removal matters, not what is in it.
  writeFileSync(kept, 'sealed');
  const restarted = await openApp();
  await restarted.press('Đổi tài khoản');
  await until(() => !existsSync(kept));
});
