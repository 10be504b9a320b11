/*
 * Draws one inbox message as a swipeable row with picture, title, preview and age. Whether it has
 * been read and whether it is archived decide its look and which swipes it offers. The row changes
 * nothing itself: taps and swipes are handed to the callbacks, and a new look comes with a new
 * `message`.
 */
import '../assets/pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { asImage, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import type { InboxMessage } from '../../domain/inbox/InboxMessage.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { passedTime } from './passedTime.ts';
import { SwipeRow } from './SwipeRow.tsx';

interface InboxItemProps {
  readonly message: InboxMessage;
  /** Of its category, for messages without a picture. */
  readonly categoryImage: string | undefined;
  readonly onOpen: () => void;
  /**
   * Reached by the swipe at the end, which archived messages do not offer.
   */
  readonly onDelete: () => void;
  /**
   * Reached by the swipe at the start, offered for messages that are read and not archived.
   */
  readonly onUnread: () => void;
}

/** A message in the list: a tap opens it, a swipe deletes it or makes it unread again. */
export function InboxItem({ message, categoryImage, onOpen, onDelete, onUnread }: InboxItemProps) {
  const { error, primary, textSecondary, info } = useColorTheme();
  const l10n = useL10n(L10nTiroHome);
  const { id, title, textPreview, imageUrl, archived, dateRead, dataReceived } = message;
  // A missing date is the sole sign of an unread message. It selects the title style, the dot and
  // the preview colour, and withholds the unread swipe, which would have nothing to change.
  const isUnread = dateRead === undefined;
  const Title = isUnread ? SarvoText.subtitle1 : SarvoText.body1;
  return (
    <SwipeRow
      onPress={onOpen}
      atStart={
        isUnread || archived
          ? undefined
          : { text: l10n.unread, icon: 'notifications_new_outline', color: info, onSwiped: onUnread }
      }
      atEnd={
        archived ? undefined : { text: l10n.delete, icon: 'trash_outline', color: error, onSwiped: onDelete }
      }
      testID={`__inboxItem_${id}__`}
    >
      <View style={styles.row}>
        {asImage(imageUrl || categoryImage || 'assets/icons/other.svg', {
          width: 40,
          height: 40,
          imagePackage: 'tiro_home_core',
        })}
        <View style={styles.texts}>
          <View style={styles.title}>
            <Title style={styles.shrinking}>{title}</Title>
            {isUnread && (
              <View
                role="img"
                aria-label={l10n.unread}
                style={[styles.dot, { backgroundColor: primary }]}
                testID={`__unreadIndicator_${id}__`}
              />
            )}
          </View>
          {textPreview !== '' && (
            <SarvoText.body2 maxLines={2} color={isUnread ? undefined : textSecondary}>
              {textPreview}
            </SarvoText.body2>
          )}
          <SarvoText.caption1 color={textSecondary}>{passedTime(dataReceived, l10n)}</SarvoText.caption1>
        </View>
      </View>
    </SwipeRow>
  );
}

/**
 * `shrinking` lets a long title wrap within the row. Text does not shrink by default in React
 * Native, so it would push the unread dot out of sight.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  shrinking: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
