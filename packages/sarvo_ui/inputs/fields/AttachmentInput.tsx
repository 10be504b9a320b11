import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DashedContainer } from '../../containers/DashedContainer.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';

interface AttachmentInputProps {
  /** The photo, or what stands in for it. */
  readonly image: ReactNode;
  readonly label: string;
  readonly onTap: () => void;
  /** What a screen reader calls a tile without a label. */
  readonly 'aria-label'?: string | undefined;
  readonly testID?: string | undefined;
}

/** A tile that takes a photo, with its caption. */
export function AttachmentInput({ image, label, onTap, testID, ...aria }: AttachmentInputProps) {
  return (
    <View style={styles.column}>
      <Pressable role="button" aria-label={label || aria['aria-label']} onPress={onTap} testID={testID}>
        <DashedContainer>
          <View style={styles.image}>{image}</View>
        </DashedContainer>
      </Pressable>
      {label !== '' && <SarvoText.body2 style={styles.label}>{label}</SarvoText.body2>}
    </View>
  );
}

const side = 104;
/** The outline and the room inside it. */
const frame = 2 * (1 + spacing.xs);
const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'flex-start' },
  image: { width: side - frame, height: side - frame, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: spacing.s },
});
