import { useColorTheme } from 'sarvo_ui';
import { SarvoAppBar } from '../appbars/SarvoAppBar.tsx';
import { SarvoScaffold } from '../scaffold/SarvoScaffold.tsx';
import { InfoBody, type InfoBodyProps } from './InfoBody.tsx';

interface InfoScreenProps extends Omit<InfoBodyProps, `${string}ertiary${string}`> {
  readonly appBarTitle: string;
  readonly testID?: string;
}

/** A whole screen that tells how something went. */
export function InfoScreen({ appBarTitle, testID, ...body }: InfoScreenProps) {
  const { background } = useColorTheme();
  return (
    <SarvoScaffold
      testID={testID}
      backgroundColor={background}
      appBar={<SarvoAppBar title={appBarTitle} leading="none" />}
      body={<InfoBody {...body} />}
    />
  );
}
