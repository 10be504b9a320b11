import { Image, StyleSheet } from 'react-native';

interface PhotoProps {
  /** Where it lies. */
  readonly picture: string;
  /** Of whom or what it is. */
  readonly label: string;
}

/** A picture that was taken. It fills its frame. */
export const Photo = ({ picture, label }: PhotoProps) => (
  <Image source={{ uri: picture }} aria-label={label} resizeMode="cover" style={StyleSheet.absoluteFill} />
);
