import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainHeading, PrimaryButton, spacing, TertiaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { MascotSmile } from '../widgets/Mascot.tsx';

interface Button {
  readonly text: string;
  readonly testID: string;
  readonly onPressed: (() => void) | undefined;
}

interface SecondIdViewProps {
  readonly testID: string;
  readonly title?: string;
  readonly canGoBack?: boolean;
  /** Its room may be needed, for one by pictures of what there is to choose from. */
  readonly hasMascot?: boolean;
  readonly heading: string;
  readonly subtitle: string;
  /** The choice between several kinds, and a field for the value of the chosen one. */
  readonly children: ReactNode;
  readonly isLoading: boolean;
  readonly confirm: Button;
  /** Stands above the buttons. */
  readonly terms?: ReactNode;
  /** For those who have nothing to prove themselves by. */
  readonly wayOut: Button | undefined;
}

/** The frame of every screen on which customers prove who they are. */
export function SecondIdView({
  isLoading,
  confirm,
  wayOut,
  canGoBack = true,
  hasMascot = true,
  ...props
}: SecondIdViewProps) {
  return (
    <SarvoScaffold
      testID={props.testID}
      appBar={<SarvoAppBar title={props.title} leading={canGoBack ? 'goBack' : 'none'} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              {hasMascot && <MascotSmile />}
              <MainHeading title={props.heading} subtitle={props.subtitle} centerAlign />
              {props.children}
            </View>
          }
          footer={
            <>
              {props.terms && <View style={styles.terms}>{props.terms}</View>}
              <VerticalButtonsLayout
                primaryButton={<PrimaryButton {...confirm} isLoading={isLoading} />}
                tertiaryButton={
                  wayOut && (
                    <TertiaryButton {...wayOut} onPressed={isLoading ? undefined : wayOut.onPressed} />
                  )
                }
              />
            </>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: spacing.l },
  terms: { paddingHorizontal: spacing.m, paddingTop: spacing.s },
});
