import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainHeading, VerticalButtonsLayout } from 'sarvo_ui';
import { LoadingVelmora, SarvoScaffold } from 'sarvo_ui_components';

interface VerificationViewProps {
  readonly testID: string;
  readonly title: string;
  readonly subtitle: string;
  /** In place of the figure that waits with the customer. */
  readonly picture?: ReactNode;
  readonly button?: ReactElement;
}

/** Tells someone who has proved who they are how far it is. */
export function VerificationView({ testID, title, subtitle, picture, button }: VerificationViewProps) {
  return (
    <SarvoScaffold
      testID={testID}
      body={
        <View style={styles.page}>
          <View style={styles.content}>
            {picture ?? <LoadingVelmora />}
            <View style={styles.heading}>
              <MainHeading title={title} subtitle={subtitle} centerAlign />
            </View>
          </View>
          {button && <VerticalButtonsLayout primaryButton={button} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  heading: { alignSelf: 'stretch' },
});
