/*
 * Draws the mascot in a few fixed poses and sizes, centred in its row. The bare import is there
 * for its side effects.
 */
import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import { AssetSvgImage } from 'sarvo_ui';

interface MascotProps {
  readonly size: number;
  readonly pose?: 'smile' | 'surprise' | 'wave';
}

function Mascot({ size, pose = 'smile' }: MascotProps) {
  // The pose is part of the file name: wave gives assets/mascot/mascot_wave.svg, so a new pose
  // needs a picture named to match.
  const name = `assets/mascot/mascot_${pose}.svg`;
  return (
    <View style={styles.centre}>
      <AssetSvgImage package="tiro_auth" name={name} width={size} height={size} />
    </View>
  );
}

export const MascotSmile = () => <Mascot size={100} />;
export const MascotSurprise = () => <Mascot size={100} pose="surprise" />;
export const MascotWave = () => <Mascot size={100} pose="wave" />;
export const MascotWaveBig = () => <Mascot size={136} pose="wave" />;

const styles = StyleSheet.create({ centre: { alignItems: 'center' } });
