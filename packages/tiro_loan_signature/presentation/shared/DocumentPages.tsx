/*
 * Shows a reader's documents one at a time, with the buttons to move between them and, on the
 * last, to agree. The reader's state decides what is drawn, and the viewer and the buttons report
 * back to the reader, which then changes that state. Next, agree and the tick box get no handler
 * until the current document counts as shown; previous has one from the second document on. What
 * agreeing leads to is up to the caller.
 */
import { KubPdfViewer } from 'kub_pdf';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useIsNew } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  HorizontalButtonsLayout,
  ListTextDivider,
  LiveRegion,
  PrimaryButton,
  SarvoCheckbox,
  SarvoProgressIndicator,
  SarvoText,
  SecondaryButton,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { AdvancedRetryContainer, SelectionControl, StickyFooterShadow } from 'sarvo_ui_components';
import { type DocumentReader, isLast } from '../../application/DocumentReader.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';

interface DocumentPagesProps<D> {
  /**
   * Owned by the caller, so the reader's state outlives these pages when they are unmounted.
   */
  readonly reader: DocumentReader<D>;
  /** What the customer ticks before they can agree. */
  readonly consent?: string | undefined;
  readonly agreeText: string;
  readonly onAgreed: () => void;
  readonly isAgreeing?: boolean;
  /** Whether a single document has its number, too. */
  readonly countsOne?: boolean;
  /** Names the screen in analytics. */
  readonly screenName: string;
  /** Below the buttons. */
  readonly children?: ReactNode;
}

/** Documents to be read one after the other. Whoever has come to the last page can agree to them. */
export function DocumentPages<D>({ reader, consent, agreeText, onAgreed, ...props }: DocumentPagesProps<D>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const { textSecondary } = useColorTheme();
  const reading = useBloc(reader);
  // The index counts from 0 and the label from 1: index 1 with length 3 is announced as document 2
  // of 3. As long as there is no pdf, the spinner takes its place.
  const { index, length, pdf, isShown, isError, isAgreed } = reading;
  // While this holds, the outer view takes the touches and its children get none, so a quick
  // second tap can't press a button of the document that has just appeared.
  const isNew = useIsNew(index);
  // Stays true after the first tap on next. The first document doesn't ask for the focus when the
  // pages open, but those mounted later do, also when the customer goes back.
  const [hasGoneOn, setHasGoneOn] = useState(false);
  const goOn = () => {
    setHasGoneOn(true);
    reader.next();
  };
  // The tick counts only together with reading: shown but not ticked is false if there is a
  // consent text, and true if there is none.
  const canAgree = isShown && (isAgreed || consent === undefined);
  // The viewer's key is the index, so each document gets a viewer of its own. Its callbacks name
  // the pdf that they belong to, which lets the reader tell a report on this document from one on
  // another.
  return (
    <View style={[styles.all, isNew && styles.untouchable]}>
      <StickyFooterShadow
        content={
          <>
            <View style={styles.page}>
              <AdvancedRetryContainer
                isError={isError}
                onRetry={() => reader.retry()}
                screenName={props.screenName}
              >
                {pdf ? (
                  <KubPdfViewer
                    key={index}
                    document={pdf}
                    takesFocus={hasGoneOn}
                    onRead={() => reader.show(pdf)}
                    onFailed={() => reader.refuse(pdf)}
                    testID={`__pdfViewer_${index}__`}
                  />
                ) : (
                  <View style={styles.waiting}>
                    <SarvoProgressIndicator />
                  </View>
                )}
              </AdvancedRetryContainer>
            </View>
            {(length > 1 || (length === 1 && props.countsOne)) && (
              <LiveRegion text={l10n.eContractDocumentNo(index + 1, length)}>
                <ListTextDivider value={l10n.eContractDocumentNo(index + 1, length)} />
              </LiveRegion>
            )}
            {pdf && !isShown && (
              <SarvoText.caption2 textAlign="center" color={textSecondary} style={styles.reason}>
                {l10n.eContractReadToEnd}
              </SarvoText.caption2>
            )}
            {isLast(reading) && consent !== undefined && (
              <SelectionControl
                checkbox={
                  <SarvoCheckbox
                    value={isAgreed}
                    onChanged={isShown ? (value) => reader.agree(value) : undefined}
                    aria-label={consent}
                    testID="__consentCheckbox__"
                  />
                }
                richText={<SarvoText.body2 aria-hidden>{consent}</SarvoText.body2>}
              />
            )}
            <HorizontalButtonsLayout
              primaryButton={
                isLast(reading) ? (
                  <PrimaryButton
                    text={agreeText}
                    onPressed={canAgree ? onAgreed : undefined}
                    isLoading={props.isAgreeing}
                    testID="__agreeButton__"
                  />
                ) : (
                  <PrimaryButton
                    text={index === 0 ? l10n.eContractNextDocument : l10n.eContractNext}
                    onPressed={isShown ? goOn : undefined}
                    testID="__nextButton__"
                  />
                )
              }
              secondaryButton={
                index > 0 ? (
                  <SecondaryButton
                    text={l10n.eContractPrevious}
                    onPressed={() => reader.previous()}
                    testID="__previousButton__"
                  />
                ) : undefined
              }
            />
            {props.children}
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  // In a low window, all of it scrolls.
  page: { flex: 1, minHeight: 240 },
  reason: { paddingTop: spacing.s, paddingHorizontal: spacing.m },
  untouchable: { pointerEvents: 'box-only' },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
