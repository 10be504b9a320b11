import { StyleSheet, View } from 'react-native';
import { MainHeading, radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';

interface SignatureHeaderProps {
  readonly pose: '5star' | 'cheer';
  readonly title: string;
  readonly description: string;
  /** What the value is: the number of an application or of a contract. */
  readonly label: string;
  readonly value: string;
}

/** Tells what has come of the application, and the number under which the lender knows it. */
export function SignatureHeader({ pose, title, description, label, value }: SignatureHeaderProps) {
  const { grey5, textSecondary, white } = useColorTheme();
  return (
    <View style={[styles.header, { backgroundColor: white }]}>
      <MainHeading
        centerAlign
        icon={<Mascot pose={pose} size={100} />}
        title={title}
        subtitle={description}
      />
      <View style={styles.number}>
        <SarvoText.body2 color={textSecondary}>{label}</SarvoText.body2>
        <View style={[styles.box, { borderColor: grey5 }]}>
          <SarvoText.header6 textAlign="center">{value}</SarvoText.header6>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: spacing.s },
  number: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  box: { padding: spacing.l, borderWidth: 1, borderRadius: radius.m },
});
