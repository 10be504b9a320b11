/*
 * Opens the details screen over a fake client that holds back the answer for related posts. The
 * post must be on screen while that request is still pending, and links whose title is empty or
 * absent must be shown by their url.
 */
import { screen } from '@testing-library/react';
import { ImageServiceBase } from 'kub_platform';
import type { HttpResponse } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { BlogPostApi, BlogPostV2Api } from 'selfcareapi/blogPosts';
import { IDeeplinkService } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test } from 'vitest';
import { BlogDetailsScreen } from './BlogDetailsScreen.tsx';

test('a post waits for no others, and each of its links has a name', async () => {
  const links: { url: string; title?: string }[] = [
    { url: 'https://a.test/x', title: '' },
    { url: 'https://b.test/y' },
  ];
  // Settled by hand near the end of the test, so finding the post's title before that shows it did
  // not wait.
  const related = Promise.withResolvers<Partial<HttpResponse>>();
  const { client } = testClient(({ path }) =>
    path.endsWith('/related') ? related.promise : { body: { id: '1', title: 'Lãi suất', otherLinks: links } },
  );
  await openScreen(<BlogDetailsScreen blogId="1" />, {
    register: (di) => {
      recordTracking(di);
      di.registerSingleton(BlogPostApi, BlogPostApi.over(client));
      di.registerSingleton(BlogPostV2Api, BlogPostV2Api.over(client));
      di.registerSingleton(IDeeplinkService, {} as never);
      di.registerSingleton(ImageServiceBase, { getUrlFromId: () => null });
    },
  });
  await screen.findByText('Lãi suất');
  // getByText throws when a url is absent or shown twice, so the lookup itself is the check.
  expect(links.map(({ url }) => screen.getByText(url))).toHaveLength(2);
  related.resolve({ body: { items: [{ id: '2', title: 'Trả góp' }] } });
  await screen.findByText('Trả góp');
});
