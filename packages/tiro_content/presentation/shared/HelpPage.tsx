import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { spacing } from 'sarvo_ui';
import { SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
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
  const [hasRoom, setHasRoom] = useState(true);
  const height = useRef(0);
  return (
    <SarvoScaffold
      testID={testID}
      appBar={appBar}
      body={
        <StickyFooterShadow
          list={
            <ScrollView
              tabIndex={0}
              onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 150)}
              onLayout={({ nativeEvent }) => {
                height.current = nativeEvent.layout.height;
              }}
              // The chatbot's hint would lie over how to reach the lender.
              onContentSizeChange={(_, content) => content > height.current + 1 && setHasRoom(false)}
              // The last line can be scrolled clear of the button and its hint, however large their text is.
              contentContainerStyle={{
                flexGrow: 1,
                paddingBottom: hasChatbot ? buttonHeight + 2 * spacing.m : 0,
              }}
            >
              {children}
            </ScrollView>
          }
        />
      }
      floatingActionButton={
        hasChatbot && (
          <ChatbotButton isHidden={isScrolled} hasRoom={hasRoom} onTap={onChat} onHeight={setButtonHeight} />
        )
      }
    />
  );
}
