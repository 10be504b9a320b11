import { StyleSheet, View } from 'react-native';
import { useDependency, useIsOnTop } from 'sarvo_core';
import { WebPages } from 'sarvo_shared_core';
import { lazyWidget } from '../utils/lazyWidget.tsx';
import { parseVideoId } from './parseVideoId.ts';

const VideoFrame = lazyWidget(async () => (await import('./VideoFrame')).VideoFrame);

interface YoutubeVideoPlayerProps {
  /** A link to the video. Without a video behind it there is nothing to see. */
  readonly url: string;
  readonly autoPlay: boolean;
  readonly showFullScreenButton: boolean;
  readonly mute: boolean;
  readonly onTouched?: (() => void) | undefined;
  readonly testID?: string | undefined;
}

/** Plays a video inside a screen, over and over. It ends with the screen, and where another page opens above it. */
export function YoutubeVideoPlayer(props: YoutubeVideoPlayerProps) {
  const { url, autoPlay, showFullScreenButton, mute, onTouched, testID } = props;
  const { videoPlayer } = useDependency(WebPages);
  const isOnTop = useIsOnTop();
  const id = parseVideoId(url);
  if (id === undefined) return null;
  const flag = (isOn: boolean) => (isOn ? '1' : '0');
  const options = new URLSearchParams({
    autoplay: flag(autoPlay),
    mute: flag(mute),
    fs: flag(showFullScreenButton),
    // A single video repeats only as a list of its own.
    loop: '1',
    playlist: id,
    cc_load_policy: '1',
    cc_lang_pref: 'en',
    playsinline: '1',
    rel: '0',
  });
  return (
    <View style={styles.video} testID={testID}>
      {isOnTop && (
        <VideoFrame
          address={`${videoPlayer}${id}?${options}`}
          allowsFullScreen={showFullScreenButton}
          onTouched={onTouched}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  video: { alignSelf: 'stretch', aspectRatio: 16 / 9, backgroundColor: '#000000' },
});
