import { useDependency } from 'sarvo_core';
import { Markdown } from 'sarvo_ui_components';
import { IDeeplinkService } from 'tiro_domain';

/** A text of the back-end. Its links open as all links of the app do. */
export function ContentMarkdown({ text }: { readonly text: string }) {
  const links = useDependency(IDeeplinkService);
  return (
    <Markdown
      data={text}
      selectable={false}
      onTapLink={(label, target, title) => {
        if (target !== '') void links.deeplinkOrLaunch(target, title || label);
      }}
    />
  );
}
