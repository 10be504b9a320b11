import { type ReactElement, type ReactNode, useState } from 'react';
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
  const [chatHeight, setChatHeight] = useState(0);
  const [isScrolled, setIsScrolled] = useState(false);
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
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
              onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
              onContentSizeChange={(_, content) => setContentHeight(content)}
              // The last line can be scrolled clear of the button and its hint, however large their text is.
              contentContainerStyle={{
                flexGrow: 1,
                paddingBottom: hasChatbot ? chatHeight + 2 * spacing.m : 0,
              }}
            >
              {children}
            </ScrollView>
          }
        />
      }
      floatingActionButton={
        hasChatbot && (
          <ChatbotButton
            isHidden={isScrolled}
            // Over a full page, its hint would lie over how to reach the lender.
            hasRoom={contentHeight <= height + 1}
            onTap={onChat}
            onFocused={() => setIsScrolled(false)}
            // Room for the hint stays where it has gone: it would come and go by turns.
            onHeight={(shown) => setChatHeight((tallest) => Math.max(tallest, shown))}
          />
        )
      }
    />
  );
}
