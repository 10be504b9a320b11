/*
 * Lets a tester type a link and hands it to the app's deeplink service at the press of the footer
 * button. The typed text lives only in this screen's state, and the service decides where the link
 * leads.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDependency } from 'sarvo_core';
import { FooterButton, InputText, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { IDeeplinkService } from 'tiro_domain';

/** Opens a link as if it had come from outside. */
export function DeeplinkTestScreen() {
  const deeplinks = useDependency(IDeeplinkService);
  // Follows each keystroke and is passed on as typed; with nothing typed, the service gets an
  // empty string.
  const [link, setLink] = useState('');
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title="Deeplinks" />}
      body={
        <StickyFooterShadow
          content={
            <View style={{ paddingTop: spacing.m }}>
              <InputText
                label="Deeplink URI"
                helpText="Deeplink URI"
                keyboardType="url"
                allowTrailing={false}
                onChanged={setLink}
              />
            </View>
          }
          footer={<FooterButton text="Open deeplink" onPressed={() => deeplinks.pushDeeplink(link)} />}
        />
      }
    />
  );
}
