/*
 * Checks that a link reported both by the url event and by a newly opened window reaches
 * subscribers once.
 */
import { SarvoCore, ServiceLocator } from 'sarvo_core';
import { settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { platformLinks } from './platformLinks.ts';

/**
 * Hoisted because vi.mock runs before the other declarations.
 */
const { phone } = vi.hoisted(() => ({
  phone: { openedBy: null as string | null, hear: (_: { readonly url: string }) => {} },
}));
vi.mock('react-native', async (original) => ({
  ...(await original<object>()),
  Linking: {
    getInitialURL: async () => phone.openedBy,
    addEventListener(_: string, hear: typeof phone.hear) {
      phone.hear = hear;
      return { remove() {} };
    },
  },
}));

test('a link counts once, whether the app, its new window or both were told of it', async () => {
  // The core must exist before the subscription, which reads SarvoCore.I.
  const { windowOpenedAnew } = SarvoCore.newInstance(new ServiceLocator(), []);
  const links: string[] = [];
  platformLinks.subscribe((link) => links.push(link));
  const openWindow = async (link: string | null) => {
    phone.openedBy = link;
    windowOpenedAnew.next();
    await settled();
  };
  // The null is filtered out, and paid passes. Inbox passes when heard, then its repeat from the
  // window falls within five seconds and is dropped.
  await openWindow(null);
  await openWindow('tiro://paid');
  phone.hear({ url: 'tiro://inbox' });
  await openWindow('tiro://inbox');
  expect(links).toEqual(['tiro://paid', 'tiro://inbox']);
});
