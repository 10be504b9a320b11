/*
 * Shows a checkbox next to a sentence made of plain pieces and links to documents. The parent owns
 * the agreement: it hands in the current value and hears of changes through onAgreed. Tapping a
 * link tells onOpened, when given, and then opens the document, leaving the agreement as it was.
 */
import { useNavigator } from 'sarvo_core';
import { SarvoCheckbox, SarvoText, SarvoTextSpan, useColorTheme } from 'sarvo_ui';
import { SelectionControl } from 'sarvo_ui_components';
import { type FixedDocumentType, Screens } from 'tiro_domain';

/**
 * The type doubles as the React key, so one sentence should link to a document type once at most.
 */
interface DocumentLink {
  readonly text: string;
  readonly type: FixedDocumentType;
}

interface DocumentConsentProps {
  readonly isAgreed: boolean;
  readonly onAgreed: (isAgreed: boolean) => void;
  /** The sentence that the customer agrees to, piece by piece. */
  readonly pieces: readonly (string | DocumentLink)[];
  readonly onOpened?: (type: FixedDocumentType) => void;
  readonly testID: string;
}

/** The customer agrees to something that documents tell more of. */
export function DocumentConsent({ isAgreed, onAgreed, pieces, onOpened, testID }: DocumentConsentProps) {
  const { textInfo } = useColorTheme();
  const navigator = useNavigator();
  const open = (type: FixedDocumentType) => {
    onOpened?.(type);
    void navigator.pushTyped(Screens.FixedDocumentScreen, { arguments: { type, showCloseButton: false } });
  };
  const sentence = pieces.map((piece) => (typeof piece === 'string' ? piece : piece.text)).join('');
  return (
    <SelectionControl
      checkbox={<SarvoCheckbox value={isAgreed} onChanged={onAgreed} aria-label={sentence} testID={testID} />}
      richText={
        <SarvoText.caption2>
          {pieces.map((piece) =>
            typeof piece === 'string' ? (
              <SarvoTextSpan.caption2 key={piece} aria-hidden>
                {piece}
              </SarvoTextSpan.caption2>
            ) : (
              <SarvoTextSpan.caption2 key={piece.type} color={textInfo} onPress={() => open(piece.type)}>
                {piece.text}
              </SarvoTextSpan.caption2>
            ),
          )}
        </SarvoText.caption2>
      }
    />
  );
}
