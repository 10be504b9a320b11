import { InputTextComponent, type InputTextComponentProps } from './InputTextComponent.tsx';

type InputTextProps = Omit<InputTextComponentProps, 'controller' | 'focusNode' | 'inlineSuffix' | 'prefix'>;

/** A labelled line of text. */
export function InputText(props: InputTextProps) {
  return <InputTextComponent {...props} />;
}
