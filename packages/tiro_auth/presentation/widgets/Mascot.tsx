import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import { AssetSvgImage } from 'sarvo_ui';

interface MascotProps {
  readonly size: number;
  readonly isWaving?: boolean;
}

function Mascot({ size, isWaving = false }: MascotProps) {
  const name = `assets/mascot/${isWaving ? 'mascot_wave' : 'mascot_smile'}.svg`;
  return (
    <View style={styles.centre}>
      <AssetSvgImage package="tiro_auth" name={name} width={size} height={size} />
    </View>
  );
}

export const MascotSmile = () => <Mascot size={100} />;
export const MascotWave = () => <Mascot size={100} isWaving />;
export const MascotWaveBig = () => <Mascot size={136} isWaving />;

const styles = StyleSheet.create({ centre: { alignItems: 'center' } });
