import type { ComponentProps, ReactElement } from 'react';
import { useColorTheme } from 'sarvo_ui';
import { SarvoAppBar } from '../appbars/SarvoAppBar.tsx';
import { SarvoScaffold } from '../scaffold/SarvoScaffold.tsx';
import { InfoBody, type InfoBodyProps } from './InfoBody.tsx';

interface InfoScreenProps
  extends InfoBodyProps,
    Pick<ComponentProps<typeof SarvoAppBar>, 'leading' | 'onGoBack' | 'onClose'> {
  /** Without one there is no bar. */
  readonly appBarTitle?: string | undefined;
  /** Shown in place of the usual bar. */
  readonly appBar?: ReactElement;
  readonly testID?: string;
  readonly appBarTestID?: string;
}

/** A whole screen that tells something: a result, a dead end, an introduction. Its buttons are the way on. */
export function InfoScreen({
  appBarTitle,
  leading = 'none',
  onGoBack,
  onClose,
  appBarTestID,
  appBar = appBarTitle === undefined ? undefined : (
    <SarvoAppBar title={appBarTitle} {...{ leading, onGoBack, onClose }} testID={appBarTestID} />
  ),
  testID,
  ...body
}: InfoScreenProps) {
  const { background } = useColorTheme();
  return (
    <SarvoScaffold
      testID={testID}
      backgroundColor={background}
      appBar={appBar}
      body={<InfoBody {...body} />}
    />
  );
}
