import type { ReactNode } from 'react';
import {
  type Load,
  LoadedPart,
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { useProductContent } from './useProductContent.ts';

export interface ProductPageProps<T> {
  /** Some pages are named after what they show, once it is there. */
  readonly title: string | ((content: T | undefined) => string);
  /** Asks the back-end for what the page shows. */
  readonly load: Load<T>;
  /** The customer pays here what they owe. */
  readonly isPaying?: boolean;
  /** Names the page in analytics. */
  readonly screenName: string;
  /** Stays below the content: what the customer can do. */
  readonly footer?: (content: T) => ReactNode;
  readonly testID?: string;
  readonly appBarTestID?: string;
  readonly scrollableTestID?: string | undefined;
  readonly children: (content: T) => ReactNode;
  /** What is there whatever the back-end answers. Its content follows the page's own, and is told what has come. */
  readonly always?: {
    readonly content?: (content: T | undefined) => ReactNode;
    readonly footer: ReactNode;
  };
}

/**
 * A page about a contract. It loads anew when the customer pulls it down, and when something has happened to their
 * contracts, as `ProductChanges` tells; until that has come, the page stays as it is.
 */
export function ProductPage<T>({
  title,
  load,
  isPaying,
  screenName,
  footer,
  testID,
  appBarTestID,
  scrollableTestID = testID?.replace('Screen__', 'Scrollable__'),
  children,
  always,
}: ProductPageProps<T>) {
  const content = useProductContent(load, isPaying);
  const { value, isLoading, reload } = content;
  const refresh = { onRefresh: reload, isLoading };
  return (
    <SarvoScaffold
      testID={testID}
      appBar={<SarvoAppBar title={typeof title === 'string' ? title : title(value)} testID={appBarTestID} />}
      body={
        always ? (
          <StickyFooterShadow
            refresh={refresh}
            content={
              <>
                <LoadedPart content={content} screenName={screenName}>
                  {children}
                </LoadedPart>
                {always.content?.(value)}
              </>
            }
            footer={always.footer}
            testID={scrollableTestID}
          />
        ) : (
          <LoadedView content={content} screenName={screenName}>
            {(shown) => (
              <StickyFooterShadow
                refresh={refresh}
                content={children(shown)}
                footer={footer?.(shown)}
                testID={scrollableTestID}
              />
            )}
          </LoadedView>
        )
      }
    />
  );
}
