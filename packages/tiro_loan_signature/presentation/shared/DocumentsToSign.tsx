/*
 * Wraps the document pages in the progress of the signing: they wait while it prepares, offer to
 * load again when it failed, and stay in place with a busy agree button while it signs.
 */
import type { ComponentProps } from 'react';
import { useBloc } from 'sarvo_bloc';
import { AdvancedRetryContainer } from 'sarvo_ui_components';
import type { SigningCubit } from '../../application/SigningCubit.ts';
import type { ContractDocument } from '../../domain/signing/ContractDocument.ts';
import { DocumentPages } from './DocumentPages.tsx';

/**
 * A caller can't pass isAgreeing, since it is derived from the progress here.
 */
interface DocumentsToSignProps
  extends Omit<ComponentProps<typeof DocumentPages<ContractDocument>>, 'isAgreeing' | 'children'> {
  readonly signing: SigningCubit;
}

/** What the customer signs, once it is there. */
export function DocumentsToSign({ signing, ...pages }: DocumentsToSignProps) {
  const progress = useBloc(signing);
  return (
    <AdvancedRetryContainer
      isLoading={progress === 'preparing'}
      isError={progress === 'failed'}
      onRetry={() => void signing.load()}
      screenName={pages.screenName}
    >
      <DocumentPages {...pages} isAgreeing={progress === 'signing'} />
    </AdvancedRetryContainer>
  );
}
