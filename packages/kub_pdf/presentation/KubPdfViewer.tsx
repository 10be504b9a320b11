import { KubPlatform } from 'kub_platform';
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { fetchAhead, useSarvoCore } from 'sarvo_core';
import { Logger, toBase64 } from 'sarvo_shared_core';
import { lazyWidget, useControlNames } from 'sarvo_ui';
import { usePageFailures } from 'sarvo_ui_components';
import type { PdfDocument } from '../infrastructure/PdfDocument.ts';
import { PdfError } from './PdfError.tsx';

const loadPages = async () => (await import('./PdfPages.tsx')).default;
const PdfPages = lazyWidget(loadPages);

/** Brings what draws documents, before the customer opens one. */
export const preparePdfViewer = () => fetchAhead(() => void loadPages().catch(() => {}));

interface KubPdfViewerProps {
  readonly document: PdfDocument;
  /** Comes to rest on whole pages. */
  readonly pageSnap?: boolean;
  readonly swipeHorizontal?: boolean;
  /** In browsers, it has the focus from the start. */
  readonly takesFocus?: boolean;
  readonly testID?: string | undefined;
  /** Its last page has come on screen. */
  readonly onRead?: (() => void) | undefined;
  /** It is no document that can be read, and the customer is told so. */
  readonly onFailed?: (() => void) | undefined;
}

/** Shows a document page by page, or what is wrong with it. */
export function KubPdfViewer({
  document,
  pageSnap = true,
  swipeHorizontal = false,
  takesFocus = false,
  testID,
  onRead,
  onFailed,
}: KubPdfViewerProps) {
  const [error, setError] = useState('');
  const { larger, smaller } = useControlNames();
  const logger = useSarvoCore().di.getIfRegistered(Logger);
  // Phones pass only text to the web view that draws the pages.
  const [data] = useState(() => (Platform.OS === 'web' ? document.bytes : toBase64(document.bytes)));
  const { failure, onFailure } = usePageFailures(useRef(null), 'pdf_viewer');
  const { onContentProcessDidTerminate, onRenderProcessGone } = onFailure;
  if (error !== '') return <PdfError error={error} />;
  if (failure) return failure;
  return (
    <View style={styles.viewer} testID={testID}>
      <PdfPages
        data={data}
        pageSnap={pageSnap}
        swipeHorizontal={swipeHorizontal}
        label={document.name ?? 'PDF'}
        zoomNames={{ larger, smaller }}
        takesFocus={takesFocus && Platform.OS === 'web'}
        onRead={async () => onRead?.()}
        onLink={async (address) => void (await KubPlatform.launchUrl(address))}
        onFailed={async (message) => {
          logger?.e(message);
          setError(message);
          onFailed?.();
        }}
        dom={{ ...domProps, onContentProcessDidTerminate, onRenderProcessGone }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ viewer: { flex: 1 } });
const domProps = { style: styles.viewer, nestedScrollEnabled: true };
