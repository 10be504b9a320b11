import { ContainerWithTextIcon, useColorTheme } from 'sarvo_ui';

/** What the customer should know before they go on. */
export function Hint({ text }: { readonly text: string }) {
  const { info, backgroundBlue } = useColorTheme();
  return (
    <ContainerWithTextIcon
      text={text}
      icon="information_circle_outline"
      iconColor={info}
      backgroundColor={backgroundBlue}
    />
  );
}
