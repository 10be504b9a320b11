/*
 * Gives a developer a form for the base URL, the workflow type and, for V2, the initial data, and
 * starts or resets the workflow from there. Inputs and buttons only add events to a
 * WorkflowAddressBloc; its state comes back through useBloc to fill the form and through a
 * listener to show a toast or open the journey. createBloc connects the bloc to storage and to the
 * repository that fits the generation.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type PackageScreen, type ServiceLocator, useNavigator, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import {
  InputText,
  InputTextArea,
  PrimaryButton,
  SarvoProgressIndicator,
  SecondaryButton,
  showToast,
  spacing,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { WorkflowAddressBloc, WorkflowAddressEvent } from '../application/WorkflowAddressBloc.ts';
import { IWorkflowRepository } from '../domain/workflow/IWorkflowRepository.ts';
import { IWorkflowV2Repository } from '../domain/workflow/IWorkflowV2Repository.ts';
import { WorkflowAddressStorageToken } from '../infrastructure/workflow/WorkflowAddressStorage.ts';
import { registerWorkflow } from '../registerWorkflow.ts';

interface WorkflowAddressProps {
  readonly title: string;
  /** Whose workflows are reset, and given data to begin with: those of the second generation. */
  readonly isV2Flow?: boolean;
  /** To begin with, in place of the one that was run last. */
  readonly workflow?: string;
  /** The screen that runs it. */
  readonly journey?: PackageScreen;
}

/** Lets a developer start any workflow at any address. */
export function WorkflowAddress(props: WorkflowAddressProps) {
  const { title, isV2Flow = false, workflow, journey = Screens.GetLoanWizard } = props;
  const { di } = useSarvoCore();
  const navigator = useNavigator();
  const bloc = useOwnBloc(() => createBloc(di, isV2Flow));
  const { loading, baseUrl, defaultBase, formType, initData } = useBloc(bloc);
  // The given workflow is set after initEvent, so that it has the last word over the stored one. A
  // changed workflow prop runs both again.
  useEffect(() => {
    bloc.add(WorkflowAddressEvent.initEvent());
    if (workflow) bloc.add(WorkflowAddressEvent.setFormType(workflow));
  }, [bloc, workflow]);
  // Acts on the change from false to true, not on the value. A state that differs in something
  // else while startFlow stays true does not open a second journey.
  useBlocListener(bloc, (previous, { isReset, startFlow }) => {
    if (isReset && !previous.isReset) showToast('done');
    if (!startFlow || previous.startFlow) return;
    // The push is not awaited: initEvent is added at once, not when the customer comes back from
    // the journey.
    void navigator.pushTyped(journey);
    bloc.add(WorkflowAddressEvent.initEvent());
  });

  // The init data is written out as the help text asks: { a: '1', b: '2' } fills the area with the
  // lines "a=1" and "b=2".
  const form = (
    <StickyFooterShadow
      content={
        <View style={styles.form}>
          <InputText
            label="Base url"
            helpText={`default: ${defaultBase}`}
            initValue={baseUrl}
            keyboardType="url"
            onChanged={(text) => bloc.add(WorkflowAddressEvent.setBaseUrl(text))}
          />
          <InputText
            label="Form Type"
            initValue={formType}
            onChanged={(text) => bloc.add(WorkflowAddressEvent.setFormType(text))}
          />
          {isV2Flow && (
            <InputTextArea
              label="Init data"
              helpText="A line for each: key1=value1"
              initValue={Object.entries(initData)
                .map(([key, value]) => `${key}=${value}`)
                .join('\n')}
              onChanged={(text) => bloc.add(WorkflowAddressEvent.setInitData(text))}
            />
          )}
          <VerticalButtonsLayout
            primaryButton={
              <PrimaryButton text="Start Flow" onPressed={() => bloc.add(WorkflowAddressEvent.submit())} />
            }
            secondaryButton={
              <SecondaryButton
                text="Reset State"
                onPressed={() => bloc.add(WorkflowAddressEvent.resetState())}
              />
            }
          />
        </View>
      }
    />
  );
  // While the state is loading the form is not mounted, so its inputs first receive their
  // initValue from a state that has finished loading.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={title} />}
      body={loading ? <SarvoProgressIndicator /> : form}
    />
  );
}

function createBloc(di: ServiceLocator, isV2Flow: boolean): WorkflowAddressBloc {
  // Must come before the storage token is asked for, since this call is what registers it. Where a
  // journey has registered already, it does nothing.
  registerWorkflow(di);
  return new WorkflowAddressBloc({
    storage: di.get(WorkflowAddressStorageToken),
    // The repository is looked up when a reset is asked for, so opening the screen creates neither
    // of them for this purpose.
    reset: (formType) =>
      isV2Flow
        ? di.get(IWorkflowV2Repository).resetWorkflow(formType)
        : di.get(IWorkflowRepository).resetState(formType),
    defaultBase: di.get(HttpClient, 'tiro_api_zud').options.baseUrl,
  });
}

const styles = StyleSheet.create({ form: { paddingTop: spacing.m } });
