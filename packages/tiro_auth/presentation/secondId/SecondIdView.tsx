import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainHeading, PrimaryButton, spacing, TertiaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { SecondIdVerificationState } from '../../application/secondId/SecondIdVerificationBloc.ts';
import { MascotSmile } from '../widgets/Mascot.tsx';
import { SecondIdInput } from './SecondIdInput.tsx';

interface Button {
  readonly text: string;
  readonly testID: string;
  readonly onPressed: () => void;
}

interface SecondIdViewProps {
  readonly testID: string;
  readonly title?: string;
  readonly canGoBack?: boolean;
  readonly heading: string;
  readonly subtitle: string;
  /** The choice between several kinds. */
  readonly options: ReactNode;
  readonly state: Omit<SecondIdVerificationState<unknown>, 'failureOrSuccess'>;
  readonly onChanged: (value: string) => void;
  readonly confirm: Button;
  /** Stands above the buttons. */
  readonly terms?: ReactNode;
  /** For those who have nothing to prove themselves by. */
  readonly wayOut: Button | undefined;
}

export function SecondIdView({ state, confirm, wayOut, canGoBack = true, ...props }: SecondIdViewProps) {
  const isLoading = state.status === 'isLoading';
  return (
    <SarvoScaffold
      testID={props.testID}
      appBar={<SarvoAppBar title={props.title} leading={canGoBack ? 'goBack' : 'none'} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              <MascotSmile />
              <MainHeading title={props.heading} subtitle={props.subtitle} centerAlign />
              {props.options}
              <SecondIdInput
                kind={state.selectedId}
                value={state.idValue}
                isValid={state.isValid}
                enabled={!isLoading}
                onChanged={props.onChanged}
              />
            </View>
          }
          footer={
            <>
              {props.terms && <View style={styles.terms}>{props.terms}</View>}
              <VerticalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    text={confirm.text}
                    testID={confirm.testID}
                    isLoading={isLoading}
                    onPressed={state.isValid ? confirm.onPressed : undefined}
                  />
                }
                tertiaryButton={
                  wayOut && (
                    <TertiaryButton
                      text={wayOut.text}
                      testID={wayOut.testID}
                      onPressed={isLoading ? undefined : wayOut.onPressed}
                    />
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
