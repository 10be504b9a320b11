/*
 * Gives the edit screens one layout: an app bar, a section heading, the inputs passed as children,
 * and a confirm button in the sticky footer. It keeps no state; the value, its validity and the
 * sending stay with the screen that uses it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, SectionHeading, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';

interface EditPageProps {
  readonly title: string;
  readonly sectionTitle: string;
  readonly children: ReactNode;
  /**
   * Reaches the footer button alone. The inputs are children, so a screen has to disable them
   * itself while a save is running.
   */
  readonly isLoading: boolean;
  /** None while there is nothing to save. */
  readonly onConfirm: (() => void) | undefined;
  /**
   * This id goes on the whole page and buttonTestID on the confirm button; both are gathered into
   * testIDs below.
   */
  readonly testID: string;
  readonly buttonTestID: string;
}

/** The frame of the screens on which customers change one thing about themselves. */
export function EditPage({ title, sectionTitle, children, isLoading, onConfirm, ...testIDs }: EditPageProps) {
  const { confirm } = useL10n(L10nTiroPersonal);
  return (
    <SarvoScaffold
      testID={testIDs.testID}
      appBar={<SarvoAppBar title={title} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <SectionHeading title={sectionTitle} />
              <View style={styles.inputs}>{children}</View>
            </>
          }
          footer={
            <FooterButton
              testID={testIDs.buttonTestID}
              text={confirm}
              isLoading={isLoading}
              onPressed={onConfirm}
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ inputs: { paddingBottom: spacing.m } });
