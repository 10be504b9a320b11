import type { ChatPageProps } from './ChatPageProps.ts';

/** What the page remembers is its own in browsers: no other page can clear it. Its links open in tabs. */
export function ChatPage({ url, onLoaded }: ChatPageProps) {
  return (
    <iframe
      title="Chat"
      src={url}
      onLoad={onLoaded}
      allow={`camera ${new URL(url).origin}; microphone ${new URL(url).origin}`}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox"
      style={{ flex: 1, border: 0 }}
      data-testid="__chatPage__"
    />
  );
}
