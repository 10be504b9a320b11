import type { UserSecondIdType } from 'identityapi/common';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  drawnFrom,
  MainHeading,
  PrimaryButton,
  picture,
  SingleSelectableContainer,
  spacing,
  TertiaryButton,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

export type IdentificationOption = 'correctData' | 'identify' | 'helpdesk';

const pictures = { selfie: picture('person'), id_card: picture('idCard'), helpdesk: picture('headset') };
const drawn = drawnFrom(pictures);

interface SecondIdentifierCrossroadsViewProps {
  /** What the customer was not found by. */
  readonly secondIdType: UserSecondIdType;
  readonly value: string | undefined;
  readonly options: readonly IdentificationOption[];
  readonly selected: IdentificationOption | undefined;
  readonly isLoading: boolean;
  readonly onSelected: (option: IdentificationOption) => void;
  readonly onContinue: (() => void) | undefined;
  /** None where the back-end knows that this is a customer. */
  readonly onEscape: (() => void) | undefined;
}

export function SecondIdentifierCrossroadsView(props: SecondIdentifierCrossroadsViewProps) {
  const { secondIdType, value = '', options, selected, isLoading, onEscape } = props;
  const l10n = useL10n(L10nTiroAuth);
  const isSelfie = secondIdType === 'selfie';
  const texts = isSelfie ? selfieTexts(l10n) : documentTexts(l10n, value);
  return (
    <SarvoScaffold
      testID="__secondIdentifierCrossroadsScreen__"
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              <MainHeading title={texts.title} subtitle={texts.subtitle} />
              <View role="radiogroup" aria-label={texts.title} style={styles.options}>
                {options.map((option) => {
                  const [title, subtitle, image] = texts.options[option];
                  return (
                    <SingleSelectableContainer
                      key={option}
                      testID={`__selectableSelectableOptionType.${option}Option__`}
                      title={title}
                      subtitle={subtitle}
                      leading={drawn(image, 32)}
                      value={option}
                      groupValue={selected}
                      showRadio={false}
                      isDisabled={isLoading}
                      onChanged={props.onSelected}
                    />
                  );
                })}
              </View>
            </View>
          }
          footer={
            <VerticalButtonsLayout
              primaryButton={
                <PrimaryButton
                  text={l10n.secondIdentifierContinueButton}
                  testID="__secondIdentifierCrossroadsConfirmButton__"
                  isLoading={isLoading}
                  onPressed={props.onContinue}
                />
              }
              tertiaryButton={
                onEscape && (
                  <TertiaryButton
                    text={l10n.secondIdentifierNotCustomerButton}
                    testID="__secondIdentifierCrossroadsEscapeOptionButton__"
                    onPressed={isLoading ? undefined : onEscape}
                  />
                )
              }
            />
          }
        />
      }
    />
  );
}

type Option = readonly [title: string, subtitle: string, image: keyof typeof pictures];

interface CrossroadsTexts {
  readonly title: string;
  readonly subtitle: string;
  readonly options: Readonly<Record<IdentificationOption, Option>>;
}

const helpdesk = (l10n: typeof L10nTiroAuth): Option => [
  l10n.secondIdentifierCrossroadsHelpdeskOptionTitle,
  l10n.secondIdentifierCrossroadsHelpdeskOptionSubtitle,
  'helpdesk',
];

const selfieTexts = (l10n: typeof L10nTiroAuth): CrossroadsTexts => ({
  title: l10n.secondIdentifierCrossroadsSelfieTitle,
  subtitle: l10n.secondIdentifierCrossroadsSelfieSubtitle,
  options: {
    correctData: [
      l10n.secondIdentifierCrossroadsSelfieOptionRetakeTitle,
      l10n.secondIdentifierCrossroadsSelfieOptionRetakeSubtitle,
      'selfie',
    ],
    identify: [
      l10n.secondIdentifierCrossroadsIdentifySelfieOptionTitle,
      l10n.secondIdentifierCrossroadsIdentifySelfieOptionSubtitle,
      'id_card',
    ],
    helpdesk: helpdesk(l10n),
  },
});

const documentTexts = (l10n: typeof L10nTiroAuth, value: string): CrossroadsTexts => ({
  title: l10n.secondIdentifierCrossroadsTitle,
  subtitle: l10n.secondIdentifierCrossroadsSubtitle(value),
  options: {
    correctData: [
      l10n.secondIdentifierCrossroadsDocumentOptionRetakeTitle,
      l10n.secondIdentifierCrossroadsDocumentOptionRetakeSubtitle,
      'id_card',
    ],
    identify: [
      l10n.secondIdentifierCrossroadsIdentifyDocumentOptionTitle,
      l10n.secondIdentifierCrossroadsIdentifyDocumentOptionSubtitle,
      'selfie',
    ],
    helpdesk: helpdesk(l10n),
  },
});

const styles = StyleSheet.create({
  content: { paddingTop: spacing.l },
  options: { padding: spacing.m, gap: spacing.m },
});
