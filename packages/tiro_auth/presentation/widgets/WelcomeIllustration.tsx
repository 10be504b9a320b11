/*
 * Shows the sign-in picture at whatever size the layout grants. The outer view takes its share of
 * the screen and reports its size, and only then is the picture drawn, at most 350 by 200. The
 * bare import registers the SVG that is asked for by name below.
 */
import './pictures.ts';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { AssetSvgImage } from 'sarvo_ui';

const widest = 350;
const lowest = 80;

/** Takes the height that the rest of the screen leaves over. */
export function WelcomeIllustration() {
  // Undefined until the first layout, so nothing is drawn before. A room of 320 by 260 then gives
  // 320 by 200.
  const [room, setRoom] = useState<{ readonly width: number; readonly height: number }>();
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout);
  return (
    <View style={styles.room} onLayout={onLayout}>
      {room && (
        <View style={styles.picture}>
          <AssetSvgImage
            package="tiro_auth"
            name="assets/svg/auth_logo.svg"
            width={Math.min(widest, room.width)}
            height={Math.min(room.height, 200)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, flexShrink: 1, flexBasis: 160, minHeight: lowest },
  // Has no say in how large the room is.
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
