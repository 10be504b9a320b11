/*
 * Shows the X-Test settings as a form and saves them on request. The screen owns a cubit that
 * loads the stored values when the screen opens; the fields draw from its state and report each
 * change back to it. Saving writes the state through the cubit and then closes the screen, so
 * leaving in any other way drops the changes.
 */
import { View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, InputText, SarvoCheckbox, spacing } from 'sarvo_ui';
import {
  ProgressContainer,
  SarvoAppBar,
  SarvoScaffold,
  SelectionControl,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { CustomHeaderRepositoryToken } from 'tiro_api';
import { XTestScenarioCubit } from '../application/XTestScenarioCubit.ts';
import { L10nTiroDemo } from '../l10n/L10nTiroDemo.ts';

export function XTestScenarioScreen() {
  const { di } = useSarvoCore();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroDemo);
  // Made by a factory and owned by this screen, so edits that weren't saved don't carry over to
  // the next opening.
  const cubit = useOwnBloc(() => new XTestScenarioCubit(di.get(CustomHeaderRepositoryToken)));
  const state = useBloc(cubit);
  // Starts the loading that fills the form; until then the state holds only its blank defaults.
  useOnOpened(() => void cubit.initialize());

  // Draws one setting as a labelled checkbox. The text also serves as the checkbox's accessible
  // name, because the visible text is a separate element.
  const box = (text: string, value: boolean, onChanged: (value: boolean) => void) => (
    <SelectionControl
      checkbox={<SarvoCheckbox value={value} onChanged={onChanged} aria-label={text} />}
      text={text}
    />
  );
  // The content stays hidden while loading, since the text field takes its stored value as an
  // initial one. Closing hangs on the submit's success: if a write fails, the screen stays open
  // with what was entered.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.xTestScenarioScreenTitle} />}
      body={
        <ProgressContainer isLoading={state.isLoading} keepContentVisible={false}>
          <StickyFooterShadow
            content={
              <View style={{ paddingTop: spacing.m }}>
                <InputText
                  label={l10n.xTestScenarioHeaderName}
                  initValue={state.xTestScenarioHeaderValue}
                  onChanged={(xTestScenarioHeaderValue) => cubit.change({ xTestScenarioHeaderValue })}
                />
                {box(l10n.xTestUseLoanJourney, state.onlyLoanJourney, (value) =>
                  cubit.setOnlyLoanJourney(value),
                )}
                {box(l10n.xTestUseOnlyUlo, state.onlyUlo, (value) => cubit.setOnlyUlo(value))}
                {box(
                  l10n.xTestScenarioForTransactionHistory,
                  state.isXTestEnabledInTransactionHistory,
                  (isXTestEnabledInTransactionHistory) =>
                    cubit.change({ isXTestEnabledInTransactionHistory }),
                )}
                {box(
                  l10n.xTestScenarioRetentionTransaction,
                  state.isRetentionTransaction,
                  (isRetentionTransaction) => cubit.change({ isRetentionTransaction }),
                )}
              </View>
            }
            footer={
              <FooterButton text={l10n.save} onPressed={() => void cubit.submit().then(() => close())} />
            }
          />
        </ProgressContainer>
      }
    />
  );
}
