/*
 * Starts an app that can be locked, on a device whose time the tests move, and checks what the
 * lock does to the stack of pages. The first group covers when it locks: after 300 s idle in
 * front, after 15 s in the background, or after 600 s while a flow holds it open. The rest covers
 * what may stand above the lock screen, what goes under it, what waits for the unlock, and when
 * content is covered. pages() lists the stack from the bottom up.
 */
import { settled } from 'sarvo_shared_core/testing';
import { describe, expect, test } from 'vitest';
import { settings, startLockable as start } from '../testing/startLockable.ts';

type App = Awaited<ReturnType<typeof start>>;

describe('left alone, the app', () => {
  test.each<[string, 'locks' | 'stays open', (app: App) => unknown]>([
    ['idle in front', 'locks', ({ device }) => device.wait(300)],
    [
      'touched in time',
      'stays open',
      async ({ device, lock }) => {
        await device.wait(299);
        lock.activityOccured();
        await device.wait(299);
      },
    ],
    [
      'in the background',
      'locks',
      ({ device, lock }) => {
        lock.onPaused();
        return device.wait(15);
      },
    ],
    [
      'back in time',
      'stays open',
      async ({ device, lock }) => {
        lock.onPaused();
        // 14 s away and 14 s in front make 28 s. That is over 15, but coming back ends the shorter
        // limit.
        await device.wait(14);
        lock.onResumed();
        await device.wait(14);
      },
    ],
    [
      'back, and not touched since',
      'locks',
      async ({ device, lock }) => {
        lock.onPaused();
        lock.onResumed();
        await device.wait(300);
      },
    ],
    [
      'suspended in the background',
      'locks',
      ({ device, lock }) => {
        lock.onPaused();
        // The 16 s pass while the app is suspended, so it has to find out on resuming that the 15
        // s are over.
        device.sleep(16);
        lock.onResumed();
      },
    ],
    [
      'on a device that slept while it was in front',
      'locks',
      ({ device, lock }) => {
        // The touch comes after 301 s, and must not start the count anew before the time already
        // gone is looked at.
        device.sleep(301);
        lock.activityOccured();
      },
    ],
    [
      'on a device that slept while it was in front, and left for a moment then',
      'locks',
      ({ device, lock }) => {
        // The moment away is far below 15 s, but it must not wipe out the 301 s idle before it.
        device.sleep(301);
        lock.onPaused();
        lock.onResumed();
      },
    ],
    [
      'on a device whose clock was set back meanwhile',
      'locks',
      ({ device, lock }) => {
        lock.onPaused();
        device.sleep(60);
        // By the clock the absence is now 60 - 3600 = -3540 s, which must not pass for a short
        // one.
        device.setClock(-3600);
        lock.onResumed();
      },
    ],
    [
      'on a device whose clock was put right by a second',
      'stays open',
      async ({ device, lock }) => {
        lock.onPaused();
        await device.wait(5);
        // 5 s less 1 s leaves 4 s: a small correction does not lock the app by itself.
        device.setClock(-1);
        lock.onResumed();
      },
    ],
    [
      'used by a guest',
      'stays open',
      async ({ device, session }) => {
        session.isGuest = true;
        await device.wait(600);
      },
    ],
    [
      'held open by a flow',
      'stays open',
      async ({ device, lock }) => {
        const release = lock.holdOpen();
        lock.onPaused();
        // One second short of the 600 s that a hold may last, and far over 15 s. Another 299 s
        // pass after the release, so the idle count has to begin afresh.
        await device.wait(599);
        lock.onResumed();
        release();
        await device.wait(299);
      },
    ],
    [
      'held open by a flow for longer than ten minutes',
      'locks',
      async ({ device, lock }) => {
        lock.holdOpen();
        lock.onPaused();
        await device.wait(600);
      },
    ],
    [
      'held open by a flow that lets go as the customer comes back, hours later',
      'locks',
      ({ device, lock }) => {
        const release = lock.holdOpen();
        lock.onPaused();
        device.sleep(5 * 3600);
        release();
        lock.onResumed();
      },
    ],
    [
      'held open by a flow that began too late',
      'locks',
      ({ device, lock }) => {
        // The 301 s were over before the hold began, so it cannot excuse them.
        device.sleep(301);
        lock.holdOpen();
        lock.activityOccured();
      },
    ],
    [
      'held open by one of two flows, then by none',
      'locks',
      async ({ device, lock }) => {
        const release = lock.holdOpen();
        const releaseOther = lock.holdOpen();
        release();
        // The second call has to do nothing, or it would end the other flow's hold and the app
        // would lock during the 599 s.
        release();
        await device.wait(599);
        expect(lock.state.locked).toBe(false);
        releaseOther();
        await device.wait(300);
      },
    ],
    [
      'with another time by now',
      'locks',
      async ({ device, flags, changes }) => {
        // Flag values are strings. Once the change is announced, 20 s lock the app instead of 300.
        flags[settings.inactivityLockThresholdKey] = '20';
        changes.next();
        await device.wait(20);
      },
    ],
    [
      'with a time of nothing',
      'stays open',
      async ({ device, flags, changes }) => {
        // '0' turns the idle lock off, rather than locking at once.
        flags[settings.inactivityLockThresholdKey] = '0';
        changes.next();
        await device.wait(600);
      },
    ],
  ])('%s %s', async (_, expected, pass) => {
    const app = await start();
    await pass(app);
    await settled();
    const isLocked = expected === 'locks';
    // The stored status has to agree with the state, since a restart goes by what is stored.
    expect([app.lock.state.locked, app.stored.value]).toEqual([isLocked, isLocked]);
    expect(app.pages()).toEqual(isLocked ? ['MainScreen', 'LockScreen'] : ['MainScreen']);
  });
});

async function startLocked() {
  const app = await start();
  app.lock.lock({ replaceCurrentScreen: false });
  await settled();
  return app;
}

// The last column lists the pages below the lock screen, which have to be the same before and
// after the unlock: nothing gets past the lock, and nothing is lost.
test.each<[string, (app: App) => unknown, readonly string[]]>([
  ['a link or a message', ({ open }) => open('TiroCards', 'Card'), ['MainScreen', 'Card']],
  ['a button that leads home', ({ navigator }) => void navigator.toMainScreen(), ['MainScreen']],
  [
    'the end of a journey back into the account',
    ({ navigator, openFrom }) => {
      // openFrom takes the opener first. Opened from the lock screen, the recovery page stands
      // above it, so going home has to clear it away without taking the lock screen too.
      openFrom('LockScreen', 'TiroAuth', 'PinPassRecoveryEntryScreen');
      expect(navigator.stack.top?.content.name).toBe('PinPassRecoveryEntryScreen');
      void navigator.toMainScreen();
    },
    ['MainScreen'],
  ],
  [
    'a dialog that opens a page',
    ({ navigator, open }) => {
      // The dialog opens first and the page after it. Then the dialog is taken out from under the
      // lock screen, and the page has to remain.
      void navigator.showDialog(() => null);
      open('TiroCards', 'Card');
      navigator.stack.pop(navigator.stack.entries.find(({ isPage }) => !isPage) ?? fail());
    },
    ['MainScreen', 'Card'],
  ],
  ['a page that closes the one on top', ({ navigator }) => navigator.pop(), ['MainScreen']],
  [
    'a page of the sign-in package for those who are signed in',
    ({ open }) => open('TiroAuth', 'ChangePasswordSetPasswordScreen'),
    ['MainScreen', 'ChangePasswordSetPasswordScreen'],
  ],
  [
    'a code for what the customer began before',
    ({ openFrom }) => openFrom('MainScreen', 'SarvoOtp', 'OtpScreen'),
    ['MainScreen', 'OtpScreen'],
  ],
  [
    'a new phone number for who was signed in',
    ({ openFrom }) => openFrom('MainScreen', 'TiroAuth', 'ChangePhoneNewPhoneScreen'),
    ['MainScreen', 'ChangePhoneNewPhoneScreen'],
  ],
  [
    'the chat',
    ({ openFrom }) => openFrom('LockScreen', 'SarvoChatbot', 'ChatbotScreen'),
    ['MainScreen', 'ChatbotScreen'],
  ],
  [
    'a dialog that opens late',
    ({ openFrom }) => openFrom('MainScreen', 'dialog', 'Payment failed'),
    ['MainScreen', 'Payment failed'],
  ],
])('%s leads under the lock screen, not past it', async (_, goPast, below) => {
  const app = await startLocked();
  await goPast(app);
  expect(app.pages()).toEqual([...below, 'LockScreen']);
  app.lock.unlock();
  await settled();
  expect(app.pages()).toEqual(below);
});

const fail = (): never => {
  throw new Error('There is none');
};

// The right to stand above is handed on from opener to opened: each of these was opened by the one
// before it.
test('what the lock screen itself tells, and what that leads to, stands above it', async () => {
  const { openFrom, pages } = await startLocked();
  openFrom('LockScreen', 'dialog', 'Wrong password');
  openFrom('Wrong password', 'TiroAuth', 'PinPassRecoveryEntryScreen');
  openFrom('PinPassRecoveryEntryScreen', 'SarvoOtp', 'OtpScreen');
  openFrom('OtpScreen', 'TiroInnovatrics', 'InnovatricsSelfieScreen');
  openFrom('InnovatricsSelfieScreen', 'TiroInnovatrics', 'FaceCaptureScreen');
  const way = [
    'Wrong password',
    'PinPassRecoveryEntryScreen',
    'OtpScreen',
    'InnovatricsSelfieScreen',
    'FaceCaptureScreen',
  ];
  expect(pages()).toEqual(['MainScreen', 'LockScreen', ...way]);
});

// OtpScreen may stand above when its way began at the lock screen. Opened from MainScreen it must
// not show, and the lock screen comes to the top even over the recovery page.
test.each([
  ['SarvoOtp', 'OtpScreen'],
  ['dialog', 'Payment received'],
])(
  'whoever has gone on from the lock screen sees nothing of what the customer began: %s',
  async (...late) => {
    const { openFrom, pages } = await startLocked();
    openFrom('LockScreen', 'TiroAuth', 'PinPassRecoveryEntryScreen');
    openFrom('MainScreen', ...late);
    expect(pages().at(-1)).toBe('LockScreen');
  },
);

// The same page stands above when the lock screen opened it. Here it was there first, so its name
// alone does not decide.
test('a page of the sign-in package that was open before is hidden too', async () => {
  const { lock, open, pages } = await start();
  open('TiroAuth', 'PinPassRecoveryEntryScreen');
  lock.lock({ replaceCurrentScreen: false });
  await settled();
  expect(pages()).toEqual(['MainScreen', 'PinPassRecoveryEntryScreen', 'LockScreen']);
});

test('after a restart the lock screen stands in place of the splash, and leads home', async () => {
  const { stored } = await startLocked();
  // Handing over `stored` makes this a restart of a locked app. No page lies under the lock screen
  // then, so the unlock has to open MainScreen itself.
  const { lock, pages } = await start({ at: 'TiroApp/Splash', stored });
  expect(pages()).toEqual(['Splash']);
  lock.lock({ replaceCurrentScreen: true });
  await settled();
  expect(pages()).toEqual(['LockScreen']);
  lock.unlock();
  await settled();
  expect(pages()).toEqual(['MainScreen']);
});

test('whoever has to update is led to the store, also from an app that has just started', async () => {
  const { lock, navigator, pages } = await start({ at: 'TiroApp/Splash' });
  // The work of locking is not waited for, so the update screen arrives in the middle of it. It
  // ends up alone on the stack, while the app stays locked.
  lock.lock({ replaceCurrentScreen: true });
  const update = { package: 'SarvoSharedProd', screen: 'AppForceUpdateScreen' };
  void navigator.pushReplacementTyped(update);
  await settled();
  expect([lock.state.locked, pages()]).toEqual([true, ['AppForceUpdateScreen']]);
});

test('whoever signs in or out unlocks the app', async () => {
  const { lock, stored, pages } = await startLocked();
  // The status changes from outside, without unlock(), and the lock has to follow it.
  stored.next(false);
  await settled();
  expect([lock.state.locked, pages()]).toEqual([false, ['MainScreen']]);
});

// The second one rejects, and must neither stop the third nor lose its error: each promise tells
// its own outcome.
test('what closes or replaces screens late waits for the customer, in turn', async () => {
  const { lock } = await startLocked();
  const done: string[] = [];
  const results = Promise.allSettled([
    lock.navigateSafe(() => done.push('first')),
    lock.navigateSafe(() => Promise.reject(new Error('gone'))),
    lock.navigateSafe(() => done.push('last')),
  ]);
  await settled();
  expect(done).toEqual([]);
  lock.unlock();
  expect((await results).map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  expect(done).toEqual(['first', 'last']);
});

test('content is covered at once, and seen again only when it need not be locked', async () => {
  const { lock, device, navigator } = await start();
  const seen: string[] = [];
  // Notes 'cover' or, when content can be seen, the page on top. MainScreen among them would mean
  // that it showed before the lock screen.
  lock.transitions.subscribe(({ next }) => {
    const top = navigator.stack.top?.content.name;
    seen.push(next.isCovered ? 'cover' : `${top}`);
  });
  lock.onInactive();
  // Checked without waiting: the cover has to be there by the time onInactive returns.
  expect(seen).toEqual(['cover']);
  lock.onPaused();
  device.sleep(60);
  lock.onResumed();
  await settled();
  expect(new Set(seen)).toEqual(new Set(['cover', 'LockScreen']));
});

test('content stays covered until it is known whose it is', async () => {
  const { lock, session } = await start();
  const { promise, resolve } = Promise.withResolvers<void>();
  session.isRead = promise;
  lock.onInactive();
  lock.onPaused();
  // Not awaited, since isRead is still pending and is resolved only further down.
  void lock.onResumed();
  await settled();
  expect(lock.state.isCovered).toBe(true);
  resolve();
  await settled();
  expect(lock.state.isCovered).toBe(false);
});

test('what was typed into a lock that something else opened is not there for whoever is locked out next', async () => {
  const { lock, draft } = await start();
  lock.lock({ replaceCurrentScreen: false });
  await settled();
  draft.password = 'Tiro@';
  // This unlocks without the typed password being used, so the lock has to empty the draft itself.
  lock.unlock();
  await settled();
  expect([lock.state.locked, draft.password]).toEqual([false, '']);
});
