import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';

/** Until there is something to show. */
export const WaitingPage = () => (
  <SarvoScaffold
    appBar={<SarvoAppBar />}
    body={
      <ProgressContainer isLoading keepContentVisible={false}>
        {null}
      </ProgressContainer>
    }
  />
);
