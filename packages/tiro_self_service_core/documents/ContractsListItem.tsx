/*
 * Draws one row of a document list: the name, which opens the document, and buttons to share and
 * perhaps mail it. The row keeps no state. Its parent says through `progress` what is under way,
 * and the row then swaps that button for a spinner and blocks the rest.
 */
import { StyleSheet, View } from 'react-native';
import {
  MenuItemRow,
  SarvoIcon,
  SarvoIconButton,
  SarvoProgressIndicator,
  spacing,
  useColorTheme,
  useControlNames,
} from 'sarvo_ui';
import type { ContractualDocument } from './ContractualDocument.ts';
import { documentLabel } from './documentLabel.ts';

interface ContractsListItemProps {
  readonly document: ContractualDocument;
  /** What is being done with this document. */
  readonly progress?: 'sharing' | 'sending' | undefined;
  /** One document is shared or sent at a time. */
  readonly isDisabled?: boolean;
  readonly onTap: () => void;
  readonly onShare: () => void;
  /** Left out where documents can't be sent by e-mail. */
  readonly onMail?: (() => void) | undefined;
}

/** A document that can be shared and sent from its list, without opening it. */
export function ContractsListItem({
  document,
  progress,
  isDisabled = progress !== undefined,
  onTap,
  onShare,
  onMail,
}: ContractsListItemProps) {
  const { primary } = useColorTheme();
  const names = useControlNames();
  // `doing` uses the same words as `progress`, which is how the spinner finds its place, and
  // serves as the key. Without `onMail` the list has one entry, so no dead mail button is drawn.
  const actions = [
    { doing: 'sharing', icon: 'share_social_outline', label: names.share, run: onShare },
    ...(onMail
      ? [{ doing: 'sending', icon: 'mail_outline', label: names.sendByEmail, run: onMail } as const]
      : []),
  ] as const;
  // Also goes into the name of each button, so a screen reader can tell the share buttons of
  // several rows apart.
  const label = documentLabel(document);
  return (
    <View style={styles.row}>
      <View style={styles.document}>
        <MenuItemRow
          icon={<SarvoIcon name="pdf_outline" color={primary} />}
          label={label}
          onTap={isDisabled ? undefined : onTap}
          trailing={<View />}
        />
      </View>
      {actions.map(({ doing, icon, label: action, run }) =>
        progress === doing ? (
          <View key={doing} style={styles.progress}>
            <SarvoProgressIndicator width={24} height={24} strokeWidth={2} />
          </View>
        ) : (
          <SarvoIconButton
            key={doing}
            icon={icon}
            color={primary}
            label={`${action}: ${label}`}
            onPressed={isDisabled ? undefined : run}
          />
        ),
      )}
    </View>
  );
}

/**
 * The name takes the width that the buttons leave.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingRight: spacing.s },
  document: { flex: 1 },
  progress: { width: 40, alignItems: 'center' },
});
