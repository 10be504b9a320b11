/*
 * Lays out a page as an app bar, centred children and a sticky footer with one or two buttons. The
 * button props are picked from HorizontalButtonsLayout and passed on as they come, so a change to
 * their types there reaches the callers of this page.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HorizontalButtonsLayout, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';

interface CapturePageProps
  extends Pick<ComponentProps<typeof HorizontalButtonsLayout>, 'primaryButton' | 'secondaryButton'> {
  readonly title: string;
  readonly children: ReactNode;
  readonly testID: string;
  /**
   * Marks the app bar alone, while testID marks the whole scaffold.
   */
  readonly appBarTestID?: string | undefined;
}

/** What the customer sees before and after the camera, in the middle of the page. */
export const CapturePage = ({ title, children, testID, appBarTestID, ...buttons }: CapturePageProps) => (
  <SarvoScaffold
    testID={testID}
    appBar={<SarvoAppBar title={title} testID={appBarTestID} />}
    body={
      <StickyFooterShadow
        content={<View style={styles.page}>{children}</View>}
        footer={<HorizontalButtonsLayout {...buttons} />}
      />
    }
  />
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.l, padding: spacing.m },
});
