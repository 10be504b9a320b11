/*
 * Maps the elements of an inbox message to the views that draw them. `messageRenderers` pairs each
 * element class with its view, on top of the standard renderers, for the form of the message
 * screen. Links in texts and buttons share `useOpenLink`, which first reports the link through
 * `MessageLinkContext` and then opens it. Pictures and avatars are drawn for web addresses only.
 */
import {
  type ElementProps,
  type FormElementRenderer,
  renderer,
  standardRenderers,
} from 'dynamic_forms/rendering';
import { createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependency } from 'sarvo_core';
import { memberName } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import {
  NetworkImage,
  radius,
  SarvoText,
  SecondaryButton,
  spacing,
  useColorTheme,
  YoutubeVideoPlayer,
} from 'sarvo_ui';
import { Markdown, MarkdownImage } from 'sarvo_ui_components';
import { IDeeplinkService } from 'tiro_domain';
import {
  FormAuthor,
  FormHeaderTitle,
  FormImage,
  FormText,
  FormVideoPlayer,
  RedirectToBrowserButton,
} from '../../domain/inbox/messageElements.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

/** Hears which links of the message are followed. */
export const MessageLinkContext = createContext<(link: string) => void>(() => {});

function HeaderTitleView({ element: { title, date, author } }: ElementProps<FormHeaderTitle>) {
  const { textSecondary } = useColorTheme();
  // The title carries the header: without one, the date and the author are left out too.
  if (title === '') return null;
  // Dropping what is empty keeps the separator between two facts. With a date and an author they
  // read "date · author"; with one of them, it stands alone without a dot.
  const facts = [date && mediumDate(date), author].filter(Boolean);
  return (
    <View style={styles.header}>
      <SarvoText.header5 role="heading" aria-level={2} textAlign="center">
        {title}
      </SarvoText.header5>
      <SarvoText.body1 color={textSecondary} textAlign="center">
        {facts.join(' · ')}
      </SarvoText.body1>
    </View>
  );
}

function AuthorView({ element: { avatarUrl, name, titleAssetId } }: ElementProps<FormAuthor>) {
  const { textSecondary } = useColorTheme();
  // The lookup below gives back the key itself when there is no such text. Comparing the two
  // detects that, and the view then shows `titleAssetId` as it came rather than the converted key.
  const key = memberName(titleAssetId);
  // An unknown text is its own name.
  const title = String(Reflect.get(L10nTiroHome, key));
  return (
    <View style={styles.author}>
      <View style={styles.avatar}>
        {isWebAddress(avatarUrl) && <NetworkImage uri={avatarUrl} width={50} height={50} fit="cover" />}
      </View>
      <View style={styles.name}>
        <SarvoText.header5>{name}</SarvoText.header5>
        <SarvoText.subtitle2 color={textSecondary}>
          {title === key ? titleAssetId : title}
        </SarvoText.subtitle2>
      </View>
    </View>
  );
}

function ImageView({ element: { title, url } }: ElementProps<FormImage>) {
  const { white } = useColorTheme();
  // The caption goes with the picture, as it is laid over it and has no place of its own.
  if (!isWebAddress(url)) return null;
  return (
    <View style={styles.block}>
      <MarkdownImage source={url} label={title} />
      <SarvoText.header4 color={white} style={styles.caption}>
        {title}
      </SarvoText.header4>
    </View>
  );
}

/**
 * Has to be called while rendering, since it uses hooks; the function it returns is for the later
 * tap. An empty link is still reported, but nothing is opened for it.
 */
function useOpenLink() {
  const links = useDependency(IDeeplinkService);
  const onLink = useContext(MessageLinkContext);
  return (link: string, title: string) => {
    onLink(link);
    if (link !== '') void links.deeplinkOrLaunch(link, title);
  };
}

/**
 * The opened page is named after the link's title or, where that is empty, after the text that was
 * tapped.
 */
function TextView({ element: { value } }: ElementProps<FormText>) {
  const open = useOpenLink();
  return (
    <Markdown
      data={value}
      selectable={false}
      onTapLink={(label, target, title) => open(target, title || label)}
    />
  );
}

function VideoView({ element: { url, autoplay, mute } }: ElementProps<FormVideoPlayer>) {
  // Takes the context directly instead of `useOpenLink`, because the video plays in place: a touch
  // is reported as a followed link, but nothing is to be opened.
  const onLink = useContext(MessageLinkContext);
  return (
    <View style={styles.video}>
      <YoutubeVideoPlayer
        url={url}
        autoPlay={autoplay}
        mute={mute}
        showFullScreenButton
        onTouched={() => onLink(url)}
        testID="__inboxVideoPlayer__"
      />
    </View>
  );
}

/**
 * The label doubles as the title of what is opened.
 */
function RedirectButtonView({ element: { label, url } }: ElementProps<RedirectToBrowserButton>) {
  const open = useOpenLink();
  return (
    <View style={styles.block}>
      <SecondaryButton text={label} onPressed={() => open(url, label)} />
    </View>
  );
}

/**
 * Looks at the scheme alone, in any case: `HTTPS:` passes, while an empty text or a path such as
 * `assets/a.png` does not.
 */
const isWebAddress = (address: string) => /^https?:/i.test(address);

/**
 * Made once, outside any component, so that the form gets the same list at each render. A new
 * element class needs an entry here to be drawn by a view of its own.
 */
export const messageRenderers: readonly FormElementRenderer[] = [
  ...standardRenderers,
  renderer(FormHeaderTitle, HeaderTitleView),
  renderer(FormAuthor, AuthorView),
  renderer(FormImage, ImageView),
  renderer(FormText, TextView),
  renderer(FormVideoPlayer, VideoView),
  renderer(RedirectToBrowserButton, RedirectButtonView),
];

/**
 * `avatar` keeps its 50 by 50 circle when there is no picture, so names line up either way; its
 * hidden overflow is what cuts the square picture round.
 */
const styles = StyleSheet.create({
  header: { gap: spacing.xs, paddingVertical: spacing.m },
  author: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, paddingVertical: spacing.s },
  avatar: { width: 50, height: 50, borderRadius: 25, overflow: 'hidden' },
  name: { flex: 1 },
  block: { marginVertical: spacing.s },
  // Readable on bright pictures too.
  caption: {
    position: 'absolute',
    bottom: 10,
    left: 15,
    right: 15,
    textShadowColor: '#000000',
    textShadowRadius: 6,
  },
  video: { borderRadius: radius.m, overflow: 'hidden', marginVertical: spacing.m },
});
