/*
 * Lets the customer pick one kind of document from a loaded list and hand it on with the footer
 * button. LoadedView gets the types and calls the inner function with the documents, and each
 * becomes a radio tile drawn by Kind. The choice lives in local state and reaches the caller
 * through onSelected when the button is pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading, SarvoText, spacing, ToggleArea, useColorTheme } from 'sarvo_ui';
import {
  type LoadedContent,
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  WaitingScreen,
} from 'sarvo_ui_components';
import type { DocumentTypeItem, DocumentTypeModel } from '../../domain/cards/CardReading.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { drawn, isPicture } from '../shared/pictures.ts';

interface CardSelectionViewProps {
  readonly types: LoadedContent<DocumentTypeModel>;
  readonly isBypassed: boolean;
  readonly onSelected: (document: DocumentTypeItem) => void;
}

export function CardSelectionView({ types, isBypassed, onSelected }: CardSelectionViewProps) {
  const l10n = useL10n(L10nTiroInnovatrics);
  // Holds the item object itself, and tiles are matched to it by identity, so a tile is marked
  // only while the list holds that very object. Pressing the marked tile sets undefined again, and
  // the button then gets no handler.
  const [selected, select] = useState<DocumentTypeItem>();
  // While bypassed, the waiting screen stays even when the types have arrived, so no choice is
  // offered. An error is let through to LoadedView. The hooks stand above this return because
  // React needs them on every render.
  if (isBypassed && !types.isError)
    return <SarvoScaffold body={<WaitingScreen title={l10n.loadingTitle} />} />;
  return (
    <SarvoScaffold
      testID="__idCardSelectionScreen__"
      appBar={<SarvoAppBar title={l10n.idDocument} testID="__idCardSelectionAppBar__" />}
      body={
        <LoadedView content={types} screenName="id_card_selection">
          {({ documents }) => (
            <StickyFooterShadow
              content={
                <View style={styles.page}>
                  <MainHeading title={l10n.idCardSelectionHeader} subtitle={l10n.idCardSelectionSubheader} />
                  <View role="radiogroup" aria-label={l10n.idCardSelectionHeader} style={styles.grid}>
                    {documents.map((document) => (
                      <Kind
                        key={document.documentType}
                        document={document}
                        isSelected={document === selected}
                        onPressed={() => select(document === selected ? undefined : document)}
                      />
                    ))}
                  </View>
                </View>
              }
              footer={
                <FooterButton
                  text={l10n.confirm}
                  onPressed={selected && (() => onSelected(selected))}
                  testID="__idCardSelectionConfirm__"
                />
              }
            />
          )}
        </LoadedView>
      }
    />
  );
}

interface KindProps {
  readonly document: DocumentTypeItem;
  readonly isSelected: boolean;
  readonly onPressed: () => void;
}

/**
 * An absent documentIcon becomes an empty string, so isPicture gets a string in each case. What it
 * turns down is drawn as 'national-icon'.
 */
function Kind({ document: { documentName, documentIcon = '' }, isSelected, onPressed }: KindProps) {
  const { success, grey7, white } = useColorTheme();
  // React Native draws borders inside the fixed 96 by 96 circle, so going from 1 to 3 does not
  // move the neighbours. The thick ring leaves 96 - 2 * 3 = 90, enough for the picture of 72.
  const ring = { borderColor: isSelected ? success : grey7, borderWidth: isSelected ? 3 : 1 };
  return (
    <View style={styles.cell}>
      <ToggleArea
        role="radio"
        isChecked={isSelected}
        label={documentName}
        onPress={onPressed}
        testID="__idCardSelectionItem__"
        style={styles.kind}
      >
        <View style={[styles.circle, ring, { backgroundColor: white }]}>
          {drawn(isPicture(documentIcon) ? documentIcon : 'national-icon', 72)}
        </View>
        <SarvoText.body2 textAlign="center">{documentName}</SarvoText.body2>
      </ToggleArea>
    </View>
  );
}

/**
 * Three cells of 33% fill 99% of a row. Below 3 * 104 = 312 of inner width the minimum wins, and
 * the third cell wraps to the next row.
 */
const styles = StyleSheet.create({
  page: { gap: spacing.l, paddingVertical: spacing.m },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: spacing.m },
  cell: { width: '33%', minWidth: 104, maxWidth: 144 },
  kind: { alignItems: 'center', gap: spacing.s, padding: spacing.xs },
  circle: { width: 96, height: 96, alignItems: 'center', justifyContent: 'center', borderRadius: 48 },
});
