import { Image, StyleSheet } from 'react-native';

interface PhotoProps {
  /** Where it lies. */
  readonly picture: string;
  /** Of whom or what it is. */
  readonly label: string;
  /** Nothing is cut off, so that it need not fill its frame. */
  readonly isWhole?: boolean;
}

/** A picture that was taken. It fills its frame. */
export const Photo = ({ picture, label, isWhole = false }: PhotoProps) => (
  <Image
    source={{ uri: picture }}
    aria-label={label}
    resizeMode={isWhole ? 'contain' : 'cover'}
    style={StyleSheet.absoluteFill}
  />
);
