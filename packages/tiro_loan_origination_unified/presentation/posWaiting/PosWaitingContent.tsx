/*
 * Lays out a visit to a shop from props alone: a code or the mascot on top, a heading, then rows
 * for place, date and documents. The first two rows fall away when nothing is known for them; the
 * last is always there. Each row is a `Row`, which looks for the words to stress in the finished,
 * translated sentence. Nothing is loaded or kept here.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { type DateTime, mediumDate } from 'sarvo_shared_core';
import {
  ListDivider,
  MainHeading,
  type Motif,
  picture,
  SarvoText,
  SarvoTextSpan,
  SectionDivider,
  SectionHeading,
  SvgPicture,
  spacing,
  TertiaryButton,
} from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import { joinDocuments } from 'tiro_loan_shared/forms';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { NonSelectableContainerLarge } from '../shared/NonSelectableContainerLarge.tsx';
import { QrCode } from './QrCode.tsx';

interface PosWaitingContentProps {
  /**
   * Undefined drops the row for the place, unless there is a code: then the row stays with its
   * opening words alone.
   */
  readonly posInfo: string | undefined;
  readonly visitDate: DateTime | undefined;
  readonly documents: readonly string[];
  /** What the shop scans, where it does. */
  readonly qrData: string | undefined;
  /**
   * Shown only in the subtitle that goes with a code.
   */
  readonly applicationCode: string;
  /**
   * Undefined hides the button, and so does a missing `qrData`.
   */
  readonly onShowPartnerStores: (() => void) | undefined;
}

/** Where to go, until when, and what to bring. */
export function PosWaitingContent(props: PosWaitingContentProps) {
  const { posInfo, visitDate, documents, qrData, applicationCode, onShowPartnerStores } = props;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // Formatted once and used twice, in the sentence and as its bold part, so that `Row` finds
  // exactly the same characters.
  const date = visitDate && mediumDate(visitDate);
  // The place is joined through `filter(Boolean)`, as an unknown `posInfo` would otherwise leave a
  // blank at the end. The documents row is present in any case, so it can carry `isLast` without a
  // check on the others.
  return (
    <View>
      <View style={styles.picture}>
        {qrData ? <QrCode data={qrData} /> : <Mascot pose="5star" size={156} />}
      </View>
      <MainHeading
        title={l10n.continueToStore}
        subtitle={qrData ? l10n.visitUsQr(applicationCode) : l10n.visitUs}
      />
      <SectionDivider />
      <SectionHeading title={l10n.important} />
      {(posInfo || qrData) && (
        <Row motif="shop" text={[l10n.visitUsIn, posInfo].filter(Boolean).join(' ')}>
          {qrData && onShowPartnerStores ? (
            <TertiaryButton
              text={l10n.viewPartnerStores}
              onPressed={onShowPartnerStores}
              padding={noPadding}
            />
          ) : undefined}
        </Row>
      )}
      {date && <Row motif="calendar" text={l10n.visitUsOn(date)} bold={date} />}
      <Row
        motif="idCard"
        text={l10n.bringValidIds(joinDocuments(documents, l10n.and))}
        bold={l10n.idCardName}
        isLast
      />
    </View>
  );
}

/**
 * Outside the component, so that each render passes the same object.
 */
const noPadding = { padding: 0 };

interface RowProps {
  readonly motif: Motif;
  readonly text: string;
  /** What of the text matters most. */
  readonly bold?: string;
  readonly isLast?: boolean;
  /** A `TertiaryButton`. */
  readonly children?: ReactElement | undefined;
}

function Row({ motif, text, bold = '', isLast = false, children }: RowProps) {
  // Case is ignored, since a translation may write the words differently inside a sentence; what
  // appears is the spelling of `bold`. For "Visit us on 31 Dec" and "31 Dec" `start` is 12: the
  // first 12 characters stay plain, then comes the bold part, then whatever follows position 18.
  // Only the first match is stressed.
  const start = text.toLowerCase().indexOf(bold.toLowerCase());
  // `indexOf` finds an empty string at 0, so `start` alone would report a match for rows without
  // `bold`, such as the one for the place. Words that are not found leave the sentence whole and
  // plain.
  const isFound = bold !== '' && start >= 0;
  return (
    <View>
      <NonSelectableContainerLarge
        icon={<SvgPicture markup={picture(motif)} width={32} height={32} fit="contain" />}
        content={
          <SarvoText.body1>
            {isFound ? (
              <>
                {text.slice(0, start)}
                <SarvoTextSpan.subtitle2>{bold}</SarvoTextSpan.subtitle2>
                {text.slice(start + bold.length)}
              </>
            ) : (
              text
            )}
          </SarvoText.body1>
        }
        button={children}
      />
      {!isLast && <ListDivider />}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', padding: spacing.s } });
