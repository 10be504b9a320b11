/*
 * Has the card photographed by `CardReader` and, once that hands over a card, shows the step in
 * which the new picture is confirmed. The reader starts from the flow and the picture id that the
 * form element holds.
 */
import { useL10n } from 'sarvo_l10n';
import { SarvoText } from 'sarvo_ui';
import { CardReader } from 'tiro_innovatrics/parts';
import { IdCard } from '../../domain/idCard/IdCard.ts';
import { pictureRules } from '../../domain/pictureRules.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import type { IdCardArguments } from '../LoanSharedScreens.ts';
import { CapturedStep } from '../steps/CapturedStep.tsx';

/** Before a signature, the lender wants new pictures of the card. What stands on it is known. */
export function IdCardC17Screen({ journey, element, flow }: IdCardArguments) {
  const l10n = useL10n(L10nTiroLoanShared);
  const { flowInstanceId, flowStage, image } = element;
  // Only the id of the uploaded picture goes on to the form's step. Whatever else the reader gives
  // about the card is left out here.
  return (
    <CardReader flowInstanceId={flowInstanceId} flowStage={flowStage} imageId={image.imageId} isUsualCard>
      {({ card }) => (
        <CapturedStep
          testID="__IdCardCir17LoadingPage__"
          journey={journey}
          title={l10n.idCard}
          element={element}
          rules={pictureRules(IdCard)}
          values={{ imageId: card.uploadedImageId }}
          flow={flow}
        >
          <SarvoText.body2 textAlign="center">{l10n.idCardCaptured}</SarvoText.body2>
        </CapturedStep>
      )}
    </CardReader>
  );
}
