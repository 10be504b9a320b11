/*
 * Draws the content of the assistant's sheet: a sign-in button for guests, or rows of round icons
 * and chips for customers, with a close button below either. It decides only what is shown; each
 * tap is handed to the callbacks of the caller. Looks and flags of the items come from
 * `itemLooks.ts`. The first import is there for its side effect, as it registers the pictures
 * named here.
 */
import '../assets/pictures.ts';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  AssetSvgImage,
  MainHeading,
  PrimaryButton,
  SarvoIcon,
  spacing,
  useColorTheme,
  useControlNames,
} from 'sarvo_ui';
import { AssistantChip, CircularIconButton } from 'sarvo_ui_components';
import type { AssistantChipItem, AssistantIconItem } from '../../domain/TiroHomeSettings.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { useFlags } from '../useFlags.ts';
import { itemFlags, itemLooks } from './itemLooks.ts';

interface AssistantProps {
  readonly isGuest: boolean;
  readonly iconItems: readonly AssistantIconItem[];
  readonly chipItems: readonly AssistantChipItem[];
  /**
   * `trackingItem` is the name used for tracking, which can differ from the item's own:
   * `repayment` is reported as `emi`.
   */
  readonly onItem: (item: AssistantChipItem | AssistantIconItem, trackingItem: string) => void;
  readonly onSignIn: () => void;
  readonly onClose: () => void;
}

/** Shortcuts for customers, and for guests the way in. */
export function Assistant({ isGuest, iconItems, chipItems, onItem, onSignIn, onClose }: AssistantProps) {
  const l10n = useL10n(L10nTiroHome);
  // Asks for the flags of all items at once, whether or not this app lists them, so the hook's
  // input stays the same on each render.
  const isOn = useFlags(Object.values(itemFlags));
  // Returns a list of one or none, so that `flatMap` can turn items into props and drop those
  // whose flag is off in the same step. An item without a flag is kept. The test ID also serves as
  // React key, so it must be unique within a row.
  const buttonOf = (item: AssistantChipItem | AssistantIconItem) => {
    const flag = itemFlags[item];
    const { icon, label, trackingItem, testID } = itemLooks[item];
    const props = { icon, testID, label: l10n[label], onTap: () => onItem(item, trackingItem) };
    return flag && !isOn(flag) ? [] : [props];
  };
  return (
    <View style={styles.sheet} testID="__velmoraAssistant__">
      <AssetSvgImage
        package="tiro_home_core"
        name={isGuest ? 'assets/mascot/mascot_lock.svg' : 'assets/images/velmora_assistant.svg'}
        height={100}
      />
      {isGuest ? (
        <>
          <MainHeading
            centerAlign
            title={l10n.tiroMainGuestAssistantTitle}
            subtitle={l10n.tiroMainGuestAssistantSubtitle}
          />
          <PrimaryButton
            text={l10n.tiroMainAssistantLoginRegister}
            onPressed={onSignIn}
            testID="__assistantLoginRegisterButton__"
          />
        </>
      ) : (
        <>
          <MainHeading
            centerAlign
            title={l10n.tiroMainAssistantTitle}
            subtitle={l10n.tiroMainAssistantSubtitle}
          />
          <Wrap>
            {iconItems.flatMap(buttonOf).map((props) => (
              <CircularIconButton key={props.testID} {...props} />
            ))}
          </Wrap>
          <Wrap>
            {chipItems.flatMap(buttonOf).map((props) => (
              <AssistantChip key={props.testID} {...props} />
            ))}
          </Wrap>
        </>
      )}
      <CircularCloseButton onPress={onClose} />
    </View>
  );
}

function Wrap({ children }: { readonly children: readonly ReactNode[] }) {
  // Without children this gives `false`, which React doesn't draw. An empty view would still take
  // up its top margin.
  return children.length > 0 && <View style={styles.wrap}>{children}</View>;
}

function CircularCloseButton({ onPress }: { readonly onPress: () => void }) {
  // The button has an icon and no text, so its name for screen readers comes from
  // `useControlNames`.
  const { primary, highlight, white } = useColorTheme();
  const { close } = useControlNames();
  return (
    <Pressable
      role="button"
      aria-label={close}
      onPress={onPress}
      testID="__assistantClose__"
      style={({ pressed }) => [
        styles.close,
        { borderColor: primary, backgroundColor: pressed ? highlight : white },
      ]}
    >
      <SarvoIcon name="close_outline" color={primary} />
    </Pressable>
  );
}

/**
 * Width, height and radius all derive from this: a square of 56 with a radius of 28 is a circle.
 */
const closeSize = 56;

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', padding: spacing.m },
  wrap: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.s,
    marginTop: spacing.s,
  },
  close: {
    width: closeSize,
    height: closeSize,
    marginTop: spacing.l,
    borderWidth: 1,
    borderRadius: closeSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
