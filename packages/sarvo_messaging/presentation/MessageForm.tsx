/*
 * Composes a push message and asks the back-end, through the messaging repository, to send it. One
 * `Draft` in state holds the form: typing merges into it, while the preset buttons and Clear
 * replace it as a whole. A replaced draft gets a new number, which is the `key` of the page and so
 * mounts the inputs afresh. Sending reads the draft of the current render, and a toast tells how
 * it went. Below the buttons stands the first entry of the message history, once there is one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import {
  HorizontalButtonsLayout,
  InputText,
  PrimaryButton,
  SarvoCheckbox,
  SarvoText,
  SecondaryButton,
  showSarvoToast,
  spacing,
  TertiaryButton,
} from 'sarvo_ui';
import { SelectionControl, StickyFooterShadow } from 'sarvo_ui_components';
import { MessagingRepositoryToken, PushMessagesToken } from '../services.ts';

/**
 * A key and its value in the shape that `Object.fromEntries` takes, so the rows go into the
 * request without conversion.
 */
type Field = readonly [key: string, value: string];

interface Draft {
  /** Another one empties or fills all fields. */
  readonly number: number;
  readonly title: string;
  readonly body: string;
  readonly isDataMessage: boolean;
  readonly fields: readonly Field[];
}

const empty: Omit<Draft, 'number'> = { title: '', body: '', isDataMessage: false, fields: [] };
const sample = { ...empty, title: 'Sample notification title', body: 'sample body of notification' };
const picture: Field = ['FCM_IMAGE', 'https://placehold.co/600x500.png'];
const link = '/deals';

/**
 * Each name here is also the text of a button in the form. `as const` keeps the pairs as tuples,
 * and `satisfies` checks them against `Field`.
 */
const presets = {
  Picture: [picture, ['notificationType', 'generic']],
  Link: [
    ['notificationType', 'deeplink'],
    picture,
    ['SCREEN_LABEL', link],
    ['URL_TO_OPEN', link],
    ['deeplink', link],
    ['MSID', 'TEST_MSID'],
  ],
} as const satisfies Record<string, readonly Field[]>;

/** Has the back-end send a message to this device. */
export function MessageForm() {
  const repository = useDependency(MessagingRepositoryToken);
  const [last] = useBloc(useDependency(PushMessagesToken).history);
  const [draft, setDraft] = useState<Draft>({ ...empty, number: 0 });
  const { title, body, isDataMessage, fields } = draft;
  // Merges into the newest state, so a title and a body changed before the next render both
  // survive. The number stays as it is, and with it the mounted inputs.
  const change = (changes: Partial<Draft>) => setDraft((before) => ({ ...before, ...changes }));
  // Counts up even when the texts are the same as before: Clear on draft 0 gives draft 1, so what
  // stands in the inputs is dropped with them.
  const begin = (next: Omit<Draft, 'number'>) => setDraft({ ...next, number: draft.number + 1 });
  const send = async () => {
    // A data message carries neither text, though the draft keeps what was typed for when the box
    // is unticked. Otherwise an empty text is left undefined.
    const texts = isDataMessage ? {} : { title: title || undefined, body: body || undefined };
    // Of two rows with the same key, the lower one wins.
    const request = repository.requestMessage({ ...texts, data: Object.fromEntries(fields) });
    // A rejection becomes `false` here, so the toast is shown in both cases.
    const isSuccess = await request.then(
      () => true,
      () => false,
    );
    showSarvoToast({ isSuccess });
  };
  return (
    <StickyFooterShadow
      content={
        <View key={draft.number} style={styles.page}>
          <InputText
            label="Notification title"
            initValue={title}
            onChanged={(typed) => change({ title: typed })}
          />
          <InputText
            label="Notification body"
            initValue={body}
            onChanged={(typed) => change({ body: typed })}
          />
          <SelectionControl
            text="DATA Notify"
            checkbox={
              <SarvoCheckbox
                value={isDataMessage}
                onChanged={(isChosen) => change({ isDataMessage: isChosen })}
                aria-label="DATA Notify"
              />
            }
          />
          <View style={styles.row}>
            {Object.entries(presets).map(([name, preset]) => (
              <TertiaryButton key={name} text={name} onPressed={() => begin({ ...sample, fields: preset })} />
            ))}
          </View>
          {fields.length === 0 && <SarvoText.body2 textAlign="center">Add custom key.</SarvoText.body2>}
          {fields.map(([key, value], index) => {
            // `with` copies the list and swaps one pair. Rows are appended or replaced together,
            // not removed singly or moved, which is why the index can serve as their key.
            const set = (field: Field) => change({ fields: fields.with(index, field) });
            return (
              <View key={index} style={styles.row}>
                <View style={styles.field}>
                  <InputText label="key" initValue={key} onChanged={(typed) => set([typed, value])} />
                </View>
                <View style={styles.field}>
                  <InputText label="value" initValue={value} onChanged={(typed) => set([key, typed])} />
                </View>
              </View>
            );
          })}
          <View style={styles.row}>
            <TertiaryButton text="Add" onPressed={() => change({ fields: [...fields, ['', '']] })} />
          </View>
          <HorizontalButtonsLayout
            secondaryButton={<SecondaryButton text="Clear" onPressed={() => begin(empty)} />}
            primaryButton={<PrimaryButton text="Send" onPressed={() => void send()} />}
          />
          {last && <SarvoText.body2>{JSON.stringify(last.message, null, 2)}</SarvoText.body2>}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: spacing.m },
  row: { flexDirection: 'row', justifyContent: 'center' },
  field: { flex: 1 },
});
