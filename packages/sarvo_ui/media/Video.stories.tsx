/*
 * Shows the video player in Storybook, once with a link to a video and once with a link that has
 * none. The second draws nothing, so the text follows the first player directly.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useSarvoCore } from 'sarvo_core';
import { WebPages } from 'sarvo_shared_core';
import { testWebPages } from 'sarvo_ui_components/testWebPages';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { YoutubeVideoPlayer } from './YoutubeVideoPlayer.tsx';

const meta = { title: 'Kit/Video' } satisfies Meta;
export default meta;

export const Player: StoryObj = {
  render: function Player() {
    // Has to come before the players are drawn, as they look up `WebPages` while rendering.
    useSarvoCore().di.registerSingleton(WebPages, testWebPages);
    const options = { autoPlay: false, mute: true, showFullScreenButton: true };
    return (
      <>
        <YoutubeVideoPlayer {...options} url="https://youtu.be/a-B_c123456" />
        <YoutubeVideoPlayer {...options} url="https://example.com/no-video" />
        <SarvoText.body2>Video hướng dẫn đăng ký</SarvoText.body2>
      </>
    );
  },
};
