/*
 * Holds a draft of the address, form type and data that a workflow starts with. `initEvent` fills
 * it from storage, and the `set` events change only the state. `submit` and `resetState` both
 * write the draft to storage by `#save`, and raise `startFlow` or `isReset` once their work is
 * done.
 */
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { WorkflowAddressStorage } from '../infrastructure/workflow/WorkflowAddressStorage.ts';

interface WorkflowAddressState {
  readonly loading: boolean;
  readonly baseUrl: string;
  /** Holds where no other is given. */
  readonly defaultBase: string;
  readonly formType: string;
  readonly initData: Readonly<Record<string, string>>;
  /** The back-end was asked to forget the customer's progress. */
  readonly isReset: boolean;
  /** All is saved, and the journey can begin. */
  readonly startFlow: boolean;
}

export const WorkflowAddressEvent = union('WorkflowAddressEvent', {
  initEvent: () => ({}),
  setBaseUrl: (baseUrl: string) => ({ baseUrl }),
  setFormType: (formType: string) => ({ formType }),
  /** A line for each value: "key=value". */
  setInitData: (initData: string) => ({ initData }),
  submit: () => ({}),
  resetState: () => ({}),
});
export type WorkflowAddressEvent = CaseOf<typeof WorkflowAddressEvent>;

interface Services {
  readonly storage: WorkflowAddressStorage;
  /** Of the generation that the journey belongs to. */
  readonly reset: (formType: string) => Promise<unknown>;
  readonly defaultBase: string;
}

/** Lets a developer choose which workflow runs, where and with what. */
export class WorkflowAddressBloc extends Bloc<WorkflowAddressEvent, WorkflowAddressState> {
  readonly #services: Services;

  constructor(services: Services) {
    // `loading` is true from the start, since the stored values are only there after `initEvent`.
    super(
      record<WorkflowAddressState>('WorkflowAddressState', {
        loading: true,
        baseUrl: '',
        defaultBase: services.defaultBase,
        formType: '',
        initData: {},
        isReset: false,
        startFlow: false,
      }),
    );
    this.#services = services;
  }

  protected readonly handlers: Handlers<WorkflowAddressEvent> = {
    initEvent: async () => {
      const { storage } = this.#services;
      this.patch({ loading: true, isReset: false, startFlow: false });
      const baseUrl = await storage.getBaseUrl();
      const formType = await storage.getFormType();
      const initData = await storage.getInitData();
      this.patch({ loading: false, baseUrl, formType, initData });
    },
    // Any edit lowers `isReset`, because the reset was made for the values before it.
    setBaseUrl: ({ baseUrl }) => this.patch({ baseUrl, isReset: false }),
    setFormType: ({ formType }) => this.patch({ formType, isReset: false }),
    setInitData: ({ initData }) => this.patch({ initData: readLines(initData), isReset: false }),
    submit: async () => {
      this.patch({ loading: true, isReset: false, startFlow: false });
      await this.#save();
      // `startFlow` comes after the save, so whoever begins the journey on it finds the new values
      // in storage.
      this.patch({ loading: false, startFlow: true });
    },
    resetState: async () => {
      this.patch({ loading: true, isReset: false });
      await this.#save();
      // `||` and not `??`, as an unset form type is an empty string. The fallback goes to the
      // reset alone; storage keeps the empty one.
      await this.#services.reset(this.state.formType || 'LoanWorkFlow');
      this.patch({ loading: false, isReset: true });
    },
  };

  async #save(): Promise<void> {
    const { storage } = this.#services;
    // Read once, before the first `await`, so that an edit during the saving can't mix old and new
    // values.
    const { baseUrl, formType, initData } = this.state;
    await storage.saveBaseUrl(baseUrl);
    await storage.saveFormType(formType);
    await storage.saveInitData(initData);
  }
}

/**
 * Keys and values are kept as typed, spaces included. "a=" gives an empty value, a line without
 * "=" gives nothing, and of two lines with the same key the later one counts.
 */
const readLines = (text: string) =>
  Object.fromEntries(
    text.split('\n').flatMap((line) => {
      const end = line.indexOf('=');
      return end < 0 ? [] : [[line.slice(0, end), line.slice(end + 1)]];
    }),
  );
