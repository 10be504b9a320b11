// A phone's native modules, in memory or in a temporary folder.
for (const [name, value] of Object.entries(globalThis.network)) {
  // Defining the property replaces a global even where only a getter stands. It stays writable and
  // configurable, so a test can still spy on it or swap it.
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}
// It would put the phone's network layer in their place.
jest.mock(`${process.cwd()}/node_modules/expo/build/winter/runtime.native.js`, () => ({}));
// The sandbox address carries no slash at its end, so one is added here.
process.env.EXPO_PUBLIC_API_URL = `${globalThis.phone.sandboxUrl}/`;

jest.mock('expo-secure-store', () => {
  // The entries live on the phone and not in this factory. The factory runs again after
  // jest.resetModules, and what the app stored has to outlast that restart.
  const { secureEntries } = globalThis.phone;
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    WHEN_UNLOCKED_THIS_DEVICE_ONLY: 2,
    // A Map answers undefined for a key it lacks, which becomes null here.
    getItemAsync: async (key) => secureEntries.get(key) ?? null,
    async setItemAsync(key, value, { keychainAccessible } = {}) {
      // Storing without a stated accessibility fails. Both constants above are truthy, so either
      // of them passes.
      if (!keychainAccessible) throw new Error(`A backup would take ${key} to other devices`);
      secureEntries.set(key, value);
    },
    deleteItemAsync: async (key) => void secureEntries.delete(key),
  };
});

jest.mock('expo-crypto', () => {
  const crypto = require('node:crypto');
  return {
    getRandomValues: (array) => crypto.webcrypto.getRandomValues(array),
    randomUUID: () => crypto.randomUUID(),
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    // The enum's value goes straight to Node's createHash, so it has to be a name that Node knows.
    // The digest comes back as hex.
    digestStringAsync: async (algorithm, text) => crypto.createHash(algorithm).update(text).digest('hex'),
    AESEncryptionKey: { import: async (key) => key },
    AESSealedData: { fromCombined: (bytes) => bytes },
    async aesEncryptAsync(data, key, { additionalData } = {}) {
      const iv = crypto.randomBytes(12);
      const cipher = crypto.createCipheriv('aes-256-gcm', key, iv);
      if (additionalData) cipher.setAAD(additionalData);
      // The order is a 12-byte iv, the ciphertext, then a 16-byte tag, so 5 bytes of data become
      // 33. The tag exists only after final(), which is why it is read last. aesDecryptAsync cuts
      // the bytes at the same places.
      const sealed = Buffer.concat([iv, cipher.update(data), cipher.final(), cipher.getAuthTag()]);
      return { combined: async () => new Uint8Array(sealed) };
    },
    async aesDecryptAsync(sealed, key, { additionalData } = {}) {
      const bytes = Buffer.from(sealed);
      const decipher = crypto.createDecipheriv('aes-256-gcm', key, bytes.subarray(0, 12));
      if (additionalData) decipher.setAAD(additionalData);
      // The tag has to be set before final(), which throws if the key, the additional data or any
      // sealed byte differs from what was encrypted.
      decipher.setAuthTag(bytes.subarray(-16));
      return new Uint8Array(Buffer.concat([decipher.update(bytes.subarray(12, -16)), decipher.final()]));
    },
  };
});

jest.mock('expo-file-system/legacy', () => {
  const fs = require('node:fs');
  const { folder } = globalThis.phone;
  // Writing into a folder that doesn't exist would throw. The recursive option lets this run again
  // at each restart without touching what is there.
  for (const name of ['documents', 'cache']) fs.mkdirSync(`${folder}/${name}`, { recursive: true });
  return {
    documentDirectory: `${folder}/documents/`,
    cacheDirectory: `${folder}/cache/`,
    EncodingType: { Base64: 'base64', UTF8: 'utf8' },
    getInfoAsync: async (uri) => {
      const exists = fs.existsSync(uri);
      // A missing file is an answer here and no error, and it has neither a time nor a kind.
      if (!exists) return { uri, exists };
      const { mtimeMs } = fs.statSync(uri);
      // The time is in seconds here, while File in expo-file-system below gives milliseconds.
      return { uri, exists, isDirectory: fs.statSync(uri).isDirectory(), modificationTime: mtimeMs / 1000 };
    },
    makeDirectoryAsync: async (uri) => void fs.mkdirSync(uri, { recursive: true }),
    moveAsync: async ({ from, to }) => fs.renameSync(from, to),
    copyAsync: async ({ from, to }) => fs.copyFileSync(from, to),
    // With force, deleting what isn't there succeeds. Entry.delete below has no force and throws.
    deleteAsync: async (uri) => fs.rmSync(uri, { recursive: true, force: true }),
    downloadAsync: async (url, uri, options) => {
      const reply = await fetch(url, options);
      // The body is written whatever the status, so a 404 leaves its error page in the file. The
      // caller has to look at the status.
      fs.writeFileSync(uri, Buffer.from(await reply.arrayBuffer()));
      return { uri, status: reply.status };
    },
    readDirectoryAsync: async (uri) => fs.readdirSync(uri),
    async readAsStringAsync(uri, options) {
      const bytes = fs.readFileSync(uri);
      if (options?.encoding === 'base64') return bytes.toString('base64');
      // So do iPhones.
      return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
    },
    // The encoding is passed on to Node, so with base64 the text is decoded and its bytes are what
    // lands in the file.
    writeAsStringAsync: async (uri, text, options) =>
      (options?.append ? fs.appendFileSync : fs.writeFileSync)(uri, text, options?.encoding ?? 'utf8'),
    getFreeDiskStorageAsync: async () => 1e9,
  };
});

jest.mock('expo-file-system', () => {
  const fs = require('node:fs');
  const { folder } = globalThis.phone;
  class Entry {
    constructor(...parts) {
      // A part is a string or another entry, whose uri is taken. A File made from Paths.cache and
      // a.txt gets the uri of the cache folder, a slash and a.txt.
      this.uri = parts.map((part) => part.uri ?? part).join('/');
    }
    get name() {
      return this.uri.split('/').pop();
    }
    delete() {
      fs.rmSync(this.uri, { recursive: true });
    }
  }
  const refuseToReplace = ({ uri }, options) => {
    // A folder of that name counts as well as a file.
    if (fs.existsSync(uri) && !options?.overwrite) throw new Error(`${uri} is there already`);
  };
  class File extends Entry {
    get exists() {
      // A missing path gives undefined instead of throwing, and a folder at this path gives false.
      return fs.statSync(this.uri, { throwIfNoEntry: false })?.isFile() ?? false;
    }
    get size() {
      return fs.statSync(this.uri).size;
    }
    get modificationTime() {
      return fs.statSync(this.uri).mtimeMs;
    }
    async text() {
      return fs.readFileSync(this.uri, 'utf8');
    }
    async base64() {
      return fs.readFileSync(this.uri, 'base64');
    }
    async bytes() {
      return new Uint8Array(fs.readFileSync(this.uri));
    }
    async write(content, options) {
      (options?.append ? fs.appendFileSync : fs.writeFileSync)(this.uri, content);
    }
    async copy(to, options) {
      refuseToReplace(to, options);
      fs.copyFileSync(this.uri, to.uri);
    }
    async move(to, options) {
      refuseToReplace(to, options);
      fs.renameSync(this.uri, to.uri);
      // The object follows its file, so reading it after the move still works.
      this.uri = to.uri;
    }
    static async downloadFileAsync(url, to, { headers, idempotent }) {
      // This comes before the request, so a refusal downloads nothing. Idempotent means here that
      // an older file may be replaced.
      refuseToReplace(to, { overwrite: idempotent });
      const reply = await fetch(url, { headers });
      // Checked before writing, so a failed download leaves no file behind, unlike downloadAsync
      // in the legacy module.
      if (!reply.ok) throw new Error(`The download answered ${reply.status}`);
      fs.writeFileSync(to.uri, Buffer.from(await reply.arrayBuffer()));
      return to;
    }
  }
  class Directory extends Entry {
    get exists() {
      return fs.statSync(this.uri, { throwIfNoEntry: false })?.isDirectory() ?? false;
    }
    create({ intermediates, idempotent } = {}) {
      // Only an existing folder with idempotent set is skipped. Otherwise mkdirSync decides:
      // without intermediates it throws for a missing parent or an existing folder.
      if (!this.exists || !idempotent) fs.mkdirSync(this.uri, { recursive: intermediates });
    }
    list() {
      return fs
        .readdirSync(this.uri, { withFileTypes: true })
        .map((it) => new (it.isDirectory() ? Directory : File)(this, it.name));
    }
  }
  const [document, cache] = ['documents', 'cache'].map((name) => new Directory(folder, name));
  for (const it of [document, cache]) it.create({ intermediates: true, idempotent: true });
  return { File, Directory, Paths: { document, cache, bundle: new Directory(folder, 'bundle') } };
});

jest.mock('@react-native-firebase/app', () => ({ getApps: () => [{}] }));
jest.mock('@react-native-firebase/messaging', () => {
  const { push } = globalThis.phone;
  // There is one listener for each name, so a later subscription takes the place of the earlier
  // one. They lie on the phone, where a test can call them as if a message had come.
  const hear = (name) => (_, listener) => {
    push.listeners[name] = listener;
    return () => delete push.listeners[name];
  };
  return {
    getMessaging: () => ({}),
    onMessage: hear('received'),
    onNotificationOpenedApp: hear('tapped'),
    onTokenRefresh: hear('token'),
    // The message is read and not cleared, so asking twice gives the same one.
    getInitialNotification: async () => push.tappedAtLaunch ?? null,
    getToken: async () => push.token,
    // The next getToken has to give another token, so a sign is added: abc becomes abc+. The token
    // listener isn't called for it.
    deleteToken: async () => void Object.assign(push, { token: `${push.token}+` }),
    getAPNSToken: async () => null,
    subscribeToTopic: async () => {},
    unsubscribeFromTopic: async () => {},
    setBackgroundMessageHandler: (_, listener) => Object.assign(push.listeners, { background: listener }),
  };
});

jest.mock('expo-notifications', () => {
  const { push } = globalThis.phone;
  const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });
  return {
    AndroidImportance: { MAX: 7 },
    setNotificationHandler: () => {},
    setNotificationChannelAsync: async () => null,
    scheduleNotificationAsync: async (request) => void push.shown.push(request),
    addNotificationResponseReceivedListener: (listener) => {
      // Taps on the app's own notifications have their own name, apart from the tapped listener of
      // the messaging module.
      push.listeners.tappedOwn = listener;
      return { remove: () => delete push.listeners.tappedOwn };
    },
    getLastNotificationResponse: () => null,
    // The array is emptied in place, since a test may hold the same one.
    dismissAllNotificationsAsync: async () => void push.shown.splice(0),
    setBadgeCountAsync: async (count) => {
      // As the library does there.
      if (count === 0 && require('react-native').Platform.OS === 'android') push.shown.splice(0);
      return true;
    },
    getPermissionsAsync: granted,
    requestPermissionsAsync: granted,
  };
});

// These are mock functions so that a test can change the answers. Each restart of the app makes
// new ones, so a test has to require the module after openApp to reach those that the app calls.
jest.mock('expo-media-library', () => ({
  getPermissionsAsync: jest.fn(async () => ({ canAskAgain: true })),
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
  Asset: { create: jest.fn() },
}));

jest.mock('expo-application', () => ({
  applicationName: 'Tiro',
  applicationId: 'app.tiro',
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
  getAndroidId: () => 'a1b2c3d4e5f60718',
  getIosIdForVendorAsync: async () => '68753A44-4D6F-1226-9C60-0050E4C00067',
  getInstallReferrerAsync: async () => 'utm_source=store',
}));

jest.mock('expo-network', () => ({
  NetworkStateType: { NONE: 'NONE', WIFI: 'WIFI' },
  getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// A View keeps the props it is given, so a test can read the page's source and call its handlers.
jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));
jest.mock('react-native-view-shot', () => ({ captureRef: async () => '' }));
jest.mock('react-native-maps', () => {
  const { View } = require('react-native');
  // With __esModule set, a default import gives View itself and not this whole object.
  return { __esModule: true, default: View, Marker: View };
});
