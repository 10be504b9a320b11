import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';

/** The camera comes to lie above it. On a slow connection, or until the customer has allowed it, that takes a while. */
export const OpeningCamera = ({ title }: { readonly title: string }) => (
  <SarvoScaffold
    appBar={<SarvoAppBar title={title} />}
    body={
      <ProgressContainer isLoading keepContentVisible={false}>
        {null}
      </ProgressContainer>
    }
  />
);
