import { createContext, type ReactNode, useContext, useEffect, useEffectEvent } from 'react';

/** The fields of a form that are checked together, when its screen asks for it. */
export class FormState {
  readonly #fields = new Set<() => boolean>();

  add(validate: () => boolean): () => void {
    this.#fields.add(validate);
    return () => this.#fields.delete(validate);
  }

  /** Every field shows what is wrong with it; true when nothing is. */
  validate(): boolean {
    return [...this.#fields].map((validate) => validate()).every(Boolean);
  }
}

const FormContext = createContext<FormState | null>(null);

interface SarvoFormProps {
  readonly form: FormState;
  readonly children: ReactNode;
}

export function SarvoForm({ form, children }: SarvoFormProps) {
  return <FormContext.Provider value={form}>{children}</FormContext.Provider>;
}

/** Checks a field whenever the form around it is checked. */
export function useFormField(onValidate: () => boolean): void {
  const form = useContext(FormContext);
  const validate = useEffectEvent(onValidate);
  useEffect(() => form?.add(() => validate()), [form]);
}
