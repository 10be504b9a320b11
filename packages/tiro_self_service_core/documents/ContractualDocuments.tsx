/*
 * Renders the list held by a `ContractualDocumentBloc`, with its loading, empty and failed looks,
 * and leaves the look of each row to the caller. The bloc's status is translated into the flags of
 * `AdvancedRetryContainer`, and a retry goes back to the bloc as a new `getDocuments` event.
 * `DocumentRow` is a plain row that a caller may return from `renderItem`.
 */
import { Fragment, type ReactElement } from 'react';
import { View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useL10n } from 'sarvo_l10n';
import { ListDivider, MenuItemRow, SarvoIcon, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { AdvancedRetryContainer } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { ContractualDocument } from './ContractualDocument.ts';
import { type ContractualDocumentBloc, ContractualDocumentEvent } from './ContractualDocumentBloc.ts';
import { documentLabel } from './documentLabel.ts';

interface ContractualDocumentsProps {
  /**
   * Its owner has to add the first `getDocuments`; from here the list is asked for only on retry.
   */
  readonly bloc: ContractualDocumentBloc;
  /** Names the section in analytics. */
  readonly screenName: string;
  /** A `DocumentRow`, or a `ContractsListItem`. */
  readonly renderItem: (document: ContractualDocument, index: number) => ReactElement;
}

/** The documents of a contract. */
export function ContractualDocuments({ bloc, screenName, renderItem }: ContractualDocumentsProps) {
  const { textSecondary } = useColorTheme();
  const { getAllContractsStatus: status, documents } = useBloc(bloc);
  const { documentsEmpty } = useL10n(L10nTiroSelfService);
  // Only `error` counts as failed. `idle`, `loading` and `waiting` all show as loading, so
  // documents that are still being made look like a slow reply and not like an empty list.
  const isFailed = status === 'error';
  return (
    <View style={{ minHeight: isFailed ? 412 : 96 }}>
      <AdvancedRetryContainer
        isLoading={status !== 'loaded' && !isFailed}
        isLoaded={documents.length > 0}
        isError={isFailed}
        onRetry={() => bloc.add(ContractualDocumentEvent.getDocuments())}
        screenName={screenName}
      >
        {documents.length === 0 && (
          <SarvoText.body2 color={textSecondary} style={{ padding: spacing.m }}>
            {documentsEmpty}
          </SarvoText.body2>
        )}
        {documents.map((document, index) => (
          <Fragment key={`${document.dmsId} ${document.revision}`}>
            {index > 0 && <ListDivider />}
            {renderItem(document, index)}
          </Fragment>
        ))}
      </AdvancedRetryContainer>
    </View>
  );
}

interface DocumentRowProps {
  readonly document: ContractualDocument;
  readonly onTap: () => void;
}

/** Opens the document. */
export function DocumentRow({ document, onTap }: DocumentRowProps) {
  const { primary } = useColorTheme();
  return (
    <MenuItemRow
      icon={<SarvoIcon name="pdf_outline" color={primary} />}
      label={documentLabel(document)}
      onTap={onTap}
      testID="__ContractualDocumentListItem__"
    />
  );
}
