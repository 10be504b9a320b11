import type { ReactNode } from 'react';
import type { Observable } from 'rxjs';
import type { Color } from 'sarvo_ui';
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
  /** It loads anew with these too. */
  readonly changes?: Observable<unknown>;
  /** Names the page in analytics. */
  readonly screenName: string;
  readonly reloadName?: string;
  /** Leads home from a page that can't be had. */
  readonly onHome?: () => void;
  /** Stays below the content: what the customer can do. */
  readonly footer?: (content: T) => ReactNode;
  /** Fills the app bar, which is white without it. */
  readonly barColor?: Color | undefined;
  readonly testID?: string;
  readonly appBarTestID?: string;
  readonly scrollableTestID?: string | undefined;
  readonly children: (content: T) => ReactNode;
  /** What is there whatever the back-end answers. Its content follows the page's own, and is told what has come. */
  readonly always?: {
    /** The shape of the page's own content while it loads. */
    readonly placeholder?: ReactNode;
    readonly content?: (content: T | undefined, isLoading: boolean) => ReactNode;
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
  changes,
  screenName,
  reloadName,
  onHome,
  footer,
  barColor,
  testID,
  appBarTestID,
  scrollableTestID = testID?.replace('Screen__', 'Scrollable__'),
  children,
  always,
}: ProductPageProps<T>) {
  const content = useProductContent(load, { isPaying, changes });
  const { value, isLoading, reload } = content;
  const refresh = { onRefresh: reload, isLoading };
  return (
    <SarvoScaffold
      testID={testID}
      appBar={
        <SarvoAppBar
          title={typeof title === 'string' ? title : title(value)}
          backgroundColor={barColor}
          testID={appBarTestID}
        />
      }
      body={
        always ? (
          <StickyFooterShadow
            refresh={refresh}
            content={
              <>
                <LoadedPart content={content} screenName={screenName} placeholder={always.placeholder}>
                  {children}
                </LoadedPart>
                {always.content?.(value, isLoading)}
              </>
            }
            footer={always.footer}
            testID={scrollableTestID}
          />
        ) : (
          <LoadedView content={content} {...{ screenName, reloadName, onHome }}>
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
