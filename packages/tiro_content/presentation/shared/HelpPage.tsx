import { type ReactElement, type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { spacing } from 'sarvo_ui';
import { SarvoScaffold } from 'sarvo_ui_components';
import { ChatbotButton } from './ChatbotButton.tsx';
import { useHasChat } from './useHasChat.ts';

interface HelpPageProps {
  readonly appBar: ReactElement;
  readonly children: ReactNode;
  readonly onChat: () => void;
  readonly testID: string;
}

/** A page that scrolls, with the chatbot in its corner. */
export function HelpPage({ appBar, children, onChat, testID }: HelpPageProps) {
  const hasChatbot = useHasChat();
  const [buttonHeight, setButtonHeight] = useState(0);
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <SarvoScaffold
      testID={testID}
      appBar={appBar}
      body={
        <ScrollView
          tabIndex={0}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 150)}
          // The last line can be scrolled clear of the button and its hint, however large their text is.
          contentContainerStyle={{
            flexGrow: 1,
            paddingBottom: hasChatbot ? buttonHeight + 2 * spacing.m : 0,
          }}
        >
          {children}
        </ScrollView>
      }
      floatingActionButton={
        hasChatbot && <ChatbotButton isHidden={isScrolled} onTap={onChat} onHeight={setButtonHeight} />
      }
    />
  );
}
