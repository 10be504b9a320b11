/*
 * Checks that tapping the video row opens the web view with a full address, built from the site
 * that the registered WebPages supplies.
 */
import { screen } from '@testing-library/react';
import { WebPages } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { testWebPages } from 'sarvo_ui_components/testWebPages';
import { expect, test, vi } from 'vitest';
import { LumarIntroduction } from './LumarIntroduction.tsx';

test("the film about the credit line is on the lender's site", async () => {
  const navigator = await openScreen(<LumarIntroduction />, {
    register: (di) => di.registerSingleton(WebPages, testWebPages),
  });
  // The spy keeps the web view from opening; the second argument of its last call holds the route
  // arguments.
  const opened = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByText('Đến Video'));
  expect(opened.mock.lastCall?.[1]).toMatchObject({
    arguments: { url: 'https://tiro.example/video/flexible-loan.mp4' },
  });
});
