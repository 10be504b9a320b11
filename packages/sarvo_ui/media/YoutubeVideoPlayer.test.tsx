/*
 * Runs the player inside a real navigator with two routes, to check that it follows whether its
 * page is on top. The test opens the video, pushes an empty page over it, and pops that page
 * again.
 */
import { act, render, screen } from '@testing-library/react';
import { CoreProvider, NavigatorView, SarvoCore, ServiceLocator, sarvoRoute } from 'sarvo_core';
import { WebPages } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { YoutubeVideoPlayer } from './YoutubeVideoPlayer.tsx';

test('a video does not play on under the next page, and is there again afterwards', async () => {
  const locator = new ServiceLocator();
  // The cast allows a stub with just the one field that the player reads.
  locator.registerSingleton(WebPages, { videoPlayer: 'https://player.test/' } as WebPages);
  const player = { url: 'https://youtu.be/a1b2c3d4e5f', autoPlay: true, mute: false };
  const route = (routeName: string, child: () => React.ReactNode) =>
    sarvoRoute({ module: 'Test', type: routeName, routeName, prefix: '', child });
  const core = new SarvoCore(locator, [
    route('/', () => <YoutubeVideoPlayer {...player} showFullScreenButton />),
    route('/next', () => null),
  ]);
  core.navigator.start('/');
  render(
    <CoreProvider value={core}>
      <NavigatorView navigator={core.navigator} />
    </CoreProvider>,
  );
  // The frame is loaded lazily, so it has to be waited for.
  await screen.findByTitle('Video');
  act(() => void core.navigator.pushTyped({ package: 'Test', screen: '/next' }));
  // The covered page's frame must be gone, not merely hidden, for its sound to stop.
  expect(screen.queryByTitle('Video')).toBeNull();
  await act(async () => core.navigator.pop());
  await screen.findByTitle('Video');
});
