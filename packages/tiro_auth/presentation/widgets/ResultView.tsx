/*
 * Lays out a closing screen with a waving mascot, a heading, optional extra content and one or two
 * buttons in a sticky footer. It holds no state and starts nothing itself; the caller supplies the
 * texts and decides what continuing does. The app bar is given no leading control, so it offers no
 * way back.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainHeading, PrimaryButton, spacing, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { MascotWave } from './Mascot.tsx';

interface ResultViewProps {
  readonly testID: string;
  readonly title: string;
  readonly heading: string;
  readonly subtitle: string;
  /**
   * Placed below the heading, inside the content and not in the footer.
   */
  readonly children?: ReactNode;
  readonly buttonText: string;
  readonly buttonTestID: string;
  /**
   * Affects the primary button alone; a secondary button has to show its own progress.
   */
  readonly isLoading?: boolean;
  readonly onContinue: () => void;
  /**
   * A finished element and not a text with a handler, so the caller sets its look, state and
   * action.
   */
  readonly secondaryButton?: ReactElement;
}

/** The good end of a journey around an account. Its buttons are the only way on. */
export function ResultView({
  testID,
  title,
  heading,
  subtitle,
  children,
  secondaryButton,
  ...button
}: ResultViewProps) {
  return (
    <SarvoScaffold
      testID={testID}
      appBar={<SarvoAppBar title={title} leading="none" />}
      body={
        <StickyFooterShadow
          content={
            <>
              <View style={styles.mascot}>
                <MascotWave />
              </View>
              <MainHeading title={heading} subtitle={subtitle} centerAlign />
              {children}
            </>
          }
          footer={
            <VerticalButtonsLayout
              primaryButton={
                <PrimaryButton
                  testID={button.buttonTestID}
                  text={button.buttonText}
                  isLoading={button.isLoading}
                  onPressed={button.onContinue}
                />
              }
              secondaryButton={secondaryButton}
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ mascot: { paddingTop: spacing.l } });
