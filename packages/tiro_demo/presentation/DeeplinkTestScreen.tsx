import { useState } from 'react';
import { View } from 'react-native';
import { useDependency } from 'sarvo_core';
import { FooterButton, InputText } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { DeeplinkModel, IDeeplinkService } from 'tiro_domain';

/** Opens a link as if it had come from outside. */
export function DeeplinkTestScreen() {
  const deeplinks = useDependency(IDeeplinkService);
  const [link, setLink] = useState('');
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title="Deeplinks" />}
      body={
        <View>
          <InputText label="Deeplink URI" helpText="Deeplink URI" keyboardType="url" onChanged={setLink} />
          <FooterButton
            text="Open deeplink"
            onPressed={() => deeplinks.pushDeeplink(new DeeplinkModel(link))}
          />
        </View>
      }
    />
  );
}
