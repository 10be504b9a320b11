import type { ElementProps } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoProgressIndicator, SarvoText, showSarvoToast, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { DemoWaitingForm } from '../../domain/elements/WaitingForm.ts';
import { leaveStep } from '../leaveStep.ts';
import { useWaiting } from './useWaiting.ts';

/** Tells what the back-end says until it says that the wait is over. */
export function DemoWaitingFormView(props: ElementProps<DemoWaitingForm>) {
  const { element } = props;
  const { waitingActive, updateEnabled } = element;
  const goOn = useEffectEvent(() => leaveStep(props));
  useEffect(() => {
    if (!element.waitingActive) goOn();
  }, [element]);
  const { news, isAsking, hasFailed } = useWaiting(waitingActive && updateEnabled ? element : undefined, () =>
    leaveStep(props),
  );
  useEffect(() => {
    if (hasFailed) showSarvoToast({ isSuccess: false });
  }, [hasFailed]);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={news.title ?? element.title} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              {isAsking ? (
                <SarvoProgressIndicator />
              ) : (
                <SarvoText.body1 textAlign="center">{news.text ?? element.text ?? ''}</SarvoText.body1>
              )}
            </View>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.m },
});
