/*
 * Runs the kept upload against a phone held in memory: a map of files, a set of background tasks
 * and a stubbed fetch. The tests follow an upload until it is taken, refused as too late, followed
 * by a newer one or dropped at sign-out. They share that phone, so it is emptied after each test.
 */
import { gunzipSync } from 'node:zlib';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { forgetUpload, keepUpload, sendKeptUpload } from './keptUpload.ts';

/**
 * Hoisted, since the mock factories run while the imports are loaded, before an ordinary constant
 * would be set.
 */
const phone = vi.hoisted(() => ({ files: new Map<string, string>(), tasks: new Set<string>() }));

vi.mock('expo-background-task', () => ({
  registerTaskAsync: async (name: string) => void phone.tasks.add(name),
  unregisterTaskAsync: async (name: string) => void phone.tasks.delete(name),
}));
vi.mock('expo-file-system', () => {
  class Entry {
    readonly uri: string;
    /**
     * Parts are joined like a path, so the upload lies in the map under documents/datascore.
     */
    constructor(...parts: readonly string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return phone.files.has(this.uri);
    }
    text = async () => phone.files.get(this.uri);
    write = async (text: string) => void phone.files.set(this.uri, text);
    delete = () => void phone.files.delete(this.uri);
  }
  return { File: Entry, Directory: Entry, Paths: { document: 'documents', cache: 'cache' } };
});
// Turns every bit around, which is enough to see that nothing lies there in the clear.
vi.mock('kub_storage', async (importOriginal) => {
  // Turning twice gives the first value again (0x7b becomes 0x84 and then 0x7b), so one function
  // does for both directions.
  const turn = (bytes: Uint8Array) => bytes.map((byte) => byte ^ 0xff);
  const cipher = {
    encrypt: async (text: string) => turn(new TextEncoder().encode(text)),
    decrypt: async (bytes: Uint8Array) => new TextDecoder().decode(turn(bytes)),
  };
  return {
    ...(await importOriginal<object>()),
    KubSecureStorage: class {
      cipher = async () => cipher;
    },
  };
});

const send = vi.fn<typeof fetch>();
beforeEach(() => void vi.stubGlobal('fetch', send));
// The reset also drops queued answers that a test did not use, which would otherwise reach the
// next one.
afterEach(() => {
  vi.unstubAllGlobals();
  send.mockReset();
  phone.files.clear();
  phone.tasks.clear();
});

const upload = (data: string) => ({ accessToken: 'secret', isInsider: false, data });
/**
 * Files first, then tasks: [1, 1] is an upload that waits with its task, [0, 0] is nothing at all.
 */
const left = () => [phone.files.size, phone.tasks.size];

test('data waits encrypted until there is a connection, and is gone once it was taken', async () => {
  await keepUpload(upload('older'));
  await keepUpload(upload('{"a":1}'));
  const [kept = ''] = phone.files.values();
  // Base64 alone would hide these words too, so it is undone before looking.
  expect(atob(kept)).not.toMatch(/secret|"a"/);
  // The first try finds no connection, the second gets an empty answer, which counts as not taken.
  // Both must leave the file and the task for another try.
  send.mockRejectedValueOnce(new TypeError('offline')).mockResolvedValueOnce(new Response(''));
  await expect(sendKeptUpload()).rejects.toThrow();
  await expect(sendKeptUpload()).rejects.toThrow('has not taken');
  expect(left()).toEqual([1, 1]);
  // It is a text, whatever its type says.
  const headers = { 'content-type': 'application/json' };
  send.mockResolvedValueOnce(new Response('7f1c-received', { headers }));
  await sendKeptUpload();
  expect(left()).toEqual([0, 0]);
  const [url, request] = send.mock.lastCall ?? [];
  expect(url).toMatch(/\/v2\/datascore\/collector\/upload-data$/);
  expect(request?.headers).toMatchObject({
    authorization: 'Bearer secret',
    'content-encoding': 'gzip',
    'x-test': 'false',
  });
  expect(gunzipSync(request?.body as Uint8Array).toString()).toBe('{"a":1}');
});

test('what is collected while older data is on its way goes out after it, once', async () => {
  const taken = Promise.withResolvers<Response>();
  send.mockReturnValueOnce(taken.promise).mockResolvedValueOnce(new Response('received'));
  await keepUpload(upload('older'));
  // These take turns: the newer data is written only after the older file is deleted, the next
  // call sends it, and the last finds no file.
  const sending = [sendKeptUpload(), keepUpload(upload('newer')), sendKeptUpload(), sendKeptUpload()];
  taken.resolve(new Response('received'));
  await Promise.all(sending);
  const sent = send.mock.calls.map(([, request]) => gunzipSync(request?.body as Uint8Array).toString());
  expect(sent).toEqual(['older', 'newer']);
  expect(left()).toEqual([0, 0]);
});

test('whoever signs out leaves nothing that waits to be sent, is on its way or is about to be kept', async () => {
  await keepUpload(upload('data'));
  send.mockImplementationOnce(
    (_, request) =>
      new Promise((_, reject) => request?.signal?.addEventListener('abort', () => reject(new Error('off')))),
  );
  const sending = sendKeptUpload();
  // It takes the signal of the session that is about to end, so when its turn comes after the
  // sign-out, it deletes what it has just written.
  const keeping = keepUpload(upload('later'));
  // Signing out has to meet a request that is already under way.
  await vi.waitFor(() => expect(send).toHaveBeenCalled());
  await forgetUpload();
  expect(phone.files.size).toBe(0);
  await expect(sending).rejects.toThrow();
  await keeping;
  // Like the system's next try: with no file left, it only takes the task away.
  await sendKeptUpload();
  expect(left()).toEqual([0, 0]);
  expect(send).toHaveBeenCalledOnce();
});

test('what can never be sent is not kept', async () => {
  await keepUpload(upload('data'));
  // A 401 is swallowed rather than thrown, so the file and the task go as if the data had been
  // taken.
  send.mockResolvedValueOnce(new Response('', { status: 401 }));
  await sendKeptUpload();
  expect(left()).toEqual([0, 0]);
});
