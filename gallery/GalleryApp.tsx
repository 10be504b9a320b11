/*
 * Sets a story among the services, text styles and navigation that the widgets of the app rely on.
 * The navigator draws a single route, which is fixed when the core is made, so the story can't be
 * handed to it directly. `GalleryApp` puts it into `StoryContext` instead, and `Story` takes it
 * out again inside the route.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CoreProvider, NavigatorView, SarvoCore, ServiceLocator, sarvoRoute } from 'sarvo_core';
import { GlobalTrackingProperties, PhoneNumberConfig } from 'sarvo_shared_core';
import { getDefaultTextStyleThemeData, MessageLayer, spacing, TextStyleTheme, useColorTheme } from 'sarvo_ui';
import { vietnam } from 'tiro_config';
import { recordTracking } from 'tiro_tracking/testing';

interface GalleryAppProps {
  readonly locale: string;
  /** The story is a whole screen, not a widget on one. */
  readonly isFullscreen: boolean;
  readonly children: ReactNode;
}

const StoryContext = createContext<ReactNode>(null);

/** What a widget finds above it in the app: texts and styles of the language, and a navigator for dialogs. */
export function GalleryApp({ locale, isFullscreen, children }: GalleryAppProps) {
  // `createCore` is passed, not called, so that React keeps the core of the first render. A new
  // one each time would lose the navigator's state, such as an open dialog.
  const [core] = useState(createCore);
  // `vi_VN` gives `vi`.
  const [language] = locale.split('_');
  return (
    <TextStyleTheme data={getDefaultTextStyleThemeData(language)}>
      <CoreProvider value={core}>
        <StoryContext.Provider value={isFullscreen ? children : <Page>{children}</Page>}>
          <div style={{ display: 'flex', flexDirection: 'column', height: '100dvh' }}>
            <NavigatorView navigator={core.navigator} />
            <MessageLayer />
          </div>
        </StoryContext.Provider>
      </CoreProvider>
    </TextStyleTheme>
  );
}

function createCore(): SarvoCore {
  const route = sarvoRoute({
    module: 'Gallery',
    type: 'Story',
    routeName: '/',
    prefix: '',
    child: () => <Story />,
  });
  const services = new ServiceLocator();
  // Screens tell what is done on them.
  recordTracking(services);
  // Registered before the core is made from these services and the navigator starts.
  services.registerSingleton(GlobalTrackingProperties, {});
  services.registerSingleton(PhoneNumberConfig, vietnam.shared.phoneNumberConfig);
  const core = SarvoCore.newInstance(services, [route]);
  core.navigator.start('/');
  return core;
}

function Story() {
  return useContext(StoryContext);
}

/**
 * The `tabIndex` lets the keyboard reach the scrolled area, so that a long story can be read
 * without a mouse.
 */
function Page({ children }: { readonly children: ReactNode }) {
  const { background } = useColorTheme();
  return (
    <ScrollView tabIndex={0} style={{ backgroundColor: background }} contentContainerStyle={styles.page}>
      <View>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: spacing.m } });
