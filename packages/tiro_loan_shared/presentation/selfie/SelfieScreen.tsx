/*
 * Runs the selfie camera and then shows the picture for the customer to confirm. The screen opens
 * the camera as soon as it is opened itself and stays empty behind it. A selfie returned by the
 * camera is kept as `imageId`, which switches the drawing to `CapturedStep`; without one the
 * screen closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry, useNavigator, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { spacing } from 'sarvo_ui';
import { SarvoScaffold } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { StoredSelfie } from 'tiro_innovatrics/parts';
import { pictureRules } from '../../domain/pictureRules.ts';
import { Selfie } from '../../domain/selfie/Selfie.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import type { SelfieArguments } from '../LoanSharedScreens.ts';
import { CapturedStep } from '../steps/CapturedStep.tsx';
import { mayBeKept } from './selfieScreenOf.ts';

/** Behind the camera. Once there is a selfie, the form gets it. */
export function SelfieScreen({ journey, element, way, flow }: SelfieArguments) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroLoanShared);
  const { close } = useEntry();
  // Undefined until the camera has returned a selfie. The id lives here and not in the element,
  // which receives it through `CapturedStep`.
  const [imageId, setImageId] = useState<string>();
  useOnOpened(async () => {
    const { flowInstanceId, flowStage, image } = element;
    // The id of the element's present image goes along as `selfieUuid`, while the new one comes
    // back in the result.
    const selfie = await navigator.pushTyped(Screens.InnovatricsSelfieScreen, {
      arguments: {
        flowInstanceId,
        flowStage,
        way,
        selfieUuid: image.imageId,
        isDocumentUpload: mayBeKept(element),
        countryCode: 'vn',
      },
    });
    // Leaving the camera without a selfie must close this screen too, or the customer would be
    // left on an empty page.
    if (selfie) setImageId(selfie.uuid);
    else close();
  });
  // An empty page and not null, so that there is a screen behind the camera.
  if (imageId === undefined) return <SarvoScaffold />;
  // `values` carries the new id, while `element` still holds the former one.
  return (
    <CapturedStep
      testID="__SelfieDetailsPage__"
      journey={journey}
      title={l10n.selfie}
      element={element}
      rules={pictureRules(Selfie)}
      values={{ imageId }}
      flow={flow}
    >
      <View style={styles.picture}>
        <StoredSelfie uuid={imageId} size={280} />
      </View>
    </CapturedStep>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', padding: spacing.l } });
