import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useEntry, useNavigator, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showSarvoToast, spacing } from 'sarvo_ui';
import { SarvoScaffold } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { StoredSelfie } from 'tiro_innovatrics/parts';
import { FormUpdatesToken } from '../../application/FormUpdates.ts';
import { LoanSharedFormManagerToken } from '../../application/LoanSharedFormManager.ts';
import { LoanStepCubit } from '../../application/LoanStepCubit.ts';
import type { SelfieArguments } from '../../domain/LoanSharedScreens.ts';
import { selfieRules } from '../../domain/selfie/Selfie.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { StepFrame } from '../steps/StepFrame.tsx';

/** Behind the camera. Once there is a selfie, the form gets it. */
export function SelfieScreen({ element, way, flow }: SelfieArguments) {
  const navigator = useNavigator();
  const { close } = useEntry();
  const [imageId, setImageId] = useState<string>();
  useOnOpened(async () => {
    const { flowInstanceId, flowStage, documentUploaded, image } = element;
    if (!image.id) {
      // Nothing in the form could hold it.
      showSarvoToast({ isSuccess: false });
      return close();
    }
    const selfie = await navigator.pushTyped(Screens.InnovatricsSelfieScreen, {
      arguments: {
        flowInstanceId,
        flowStage,
        way,
        selfieUuid: image.imageId,
        isDocumentUpload: documentUploaded,
        countryCode: 'vn',
      },
    });
    if (selfie) setImageId(selfie.uuid);
    else close();
  });
  if (imageId === undefined) return <SarvoScaffold />;
  return <SaveSelfie element={element} flow={flow} imageId={imageId} />;
}

/** By itself. The customer sees it only as long as that fails. */
function SaveSelfie({ element, flow, imageId }: SelfieArguments & { readonly imageId: string }) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanShared);
  const step = useOwnBloc(() => {
    const services = { forms: di.get(LoanSharedFormManagerToken), updates: di.get(FormUpdatesToken) };
    return new LoanStepCubit(services, element, { ...selfieRules, read: () => ({ imageId }) });
  });
  const { values } = useBloc(step);
  useOnOpened(() => step.save());
  return (
    <StepFrame
      testID="__SelfieDetailsPage__"
      title={l10n.selfie}
      step={step}
      isReady={selfieRules.isReady(values, element)}
      onConfirm={() => {}}
      buttonText={l10n.confirm}
      menu={[]}
      flow={flow}
    >
      <View style={styles.picture}>
        <StoredSelfie uuid={imageId} size={280} />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', padding: spacing.l } });
