/*
 * Draws a button of a picture over a caption. `CircularIconButton` handles the tap and the caption
 * and hands all its props to `Upper`, which picks the one picture to draw. `RaisedBox` puts that
 * picture on a white raised square with the badge at its corner; only a plain vector picture goes
 * without it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  AssetSvgImage,
  asImage,
  radius,
  SarvoElevation,
  SarvoIcon,
  type SarvoIconName,
  SarvoText,
  SimpleBadge,
  spacing,
  useColorTheme,
} from 'sarvo_ui';

export interface CircularIconButtonProps {
  /** Path of a vector picture in `svgPackage`. */
  readonly svgAsset?: string | undefined;
  /**
   * Needed along with `svgAsset`: either one alone counts as no vector picture.
   */
  readonly svgPackage?: string | undefined;
  /** Drawn when there is no vector picture. */
  readonly icon?: SarvoIconName | undefined;
  /** A small count at the top right. */
  readonly badge?: string | undefined;
  readonly label: string;
  /**
   * Without it the button is disabled.
   */
  readonly onTap?: (() => void) | undefined;
  /** Draws the vector picture alone, without its box. */
  readonly plainSvg?: boolean;
  /** A picture in place of the icon. */
  readonly imageUrl?: string | undefined;
  readonly testID?: string | undefined;
}

const boxSize = 48;
/**
 * Leaves a margin of `spacing.s` on each side of a picture from `imageUrl`.
 */
const pictureSize = boxSize - 2 * spacing.s;

/** A raised icon with a caption under it. */
export function CircularIconButton(props: CircularIconButtonProps) {
  const { label, onTap, testID } = props;
  return (
    <Pressable
      role="button"
      disabled={onTap === undefined}
      onPress={onTap}
      testID={testID}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Upper {...props} />
      {/* Short captions take two lines as well, so that neighbours stand alike. */}
      <SarvoText.caption2 textAlign="center" maxLines={2} style={styles.caption}>
        {label}
      </SarvoText.caption2>
    </Pressable>
  );
}

/**
 * Picks in this order: `imageUrl`, then the plain vector picture, then the vector picture in the
 * box, then `icon`. With none of them the box is drawn empty.
 */
function Upper({ svgAsset, svgPackage, icon, badge, plainSvg, imageUrl }: CircularIconButtonProps) {
  const { primary } = useColorTheme();
  // Is `false` unless both parts are given, so it can be tested and then spread into the image.
  const vector = svgAsset !== undefined &&
    svgPackage !== undefined && { name: svgAsset, package: svgPackage };
  if (imageUrl !== undefined) {
    const picture = asImage(imageUrl, { width: pictureSize, height: pictureSize });
    return <RaisedBox badge={badge}>{picture}</RaisedBox>;
  }
  // Returns even when there is no vector picture, so `icon` is not a fallback here and nothing is
  // drawn. The badge is left out too, as it belongs to `RaisedBox`. The picture takes the box's
  // full 48 and gets no tint.
  if (plainSvg) return vector && <AssetSvgImage {...vector} width={boxSize} height={boxSize} />;
  return (
    <RaisedBox badge={badge}>
      {vector ? (
        <AssetSvgImage {...vector} width={24} height={24} fit="scaleDown" color={primary} />
      ) : (
        icon && <SarvoIcon name={icon} color={primary} />
      )}
    </RaisedBox>
  );
}

/**
 * The badge is placed against the outer view, whose padding gives it room beyond the box. It comes
 * after the raised box so that it lies on top. An empty text draws no badge, but '0' does.
 */
function RaisedBox({
  badge,
  children,
}: {
  readonly badge: string | undefined;
  readonly children: ReactNode;
}) {
  const { white } = useColorTheme();
  return (
    <View style={styles.room}>
      <SarvoElevation style={styles.corners}>
        <View style={[styles.box, { backgroundColor: white }]}>{children}</View>
      </SarvoElevation>
      {badge ? (
        <View style={styles.badge}>
          <SimpleBadge text={badge} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The caption's least height is 2 × 12 × 1.34 = 32.16, room for its two lines. It is a minimum, so
 * larger text can still grow.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: spacing.xs, minWidth: 80, maxWidth: 100 },
  pressed: { opacity: 0.6 },
  caption: { minHeight: 2 * 12 * 1.34, paddingHorizontal: spacing.xs },
  room: { paddingTop: spacing.s, paddingHorizontal: spacing.s },
  corners: { borderRadius: radius.l },
  box: {
    width: boxSize,
    height: boxSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.l,
  },
  badge: { position: 'absolute', top: spacing.xs, right: spacing.xs },
});
