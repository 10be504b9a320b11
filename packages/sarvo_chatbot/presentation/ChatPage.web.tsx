import type { ChatPageProps } from './ChatPageProps.ts';

/** Browsers that know it give such a frame a memory of its own, which goes with the app's page. */
const withoutMemory = { credentialless: true };

/**
 * What the page remembers is its own in browsers: no other page can clear it. So another customer's conversation
 * stays theirs, and this one is forgotten. Its links open in tabs.
 */
export function ChatPage({ url, isOthers, onLoaded }: ChatPageProps) {
  return (
    <iframe
      {...(isOthers && withoutMemory)}
      title="Chat"
      src={url}
      onLoad={isOthers ? undefined : onLoaded}
      allow={`camera ${new URL(url).origin}; microphone ${new URL(url).origin}`}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox"
      style={{ flex: 1, border: 0 }}
      data-testid="__chatPage__"
    />
  );
}
