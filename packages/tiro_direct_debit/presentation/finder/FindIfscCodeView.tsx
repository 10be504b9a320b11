/*
 * Draws the steps towards a branch as read-only fields that open a list when tapped, with the code
 * below them once it is found. It keeps no state: the names come from `chosen`, and taps go back
 * through `onChoose` and `onConfirm`. The branch of the last chosen entry decides both whether the
 * code appears and whether the footer button has something to call.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, InputText, radius, SarvoIcon, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { type DirectoryEntry, type DirectoryLevel, directoryLevels } from '../../domain/finder/directory.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { levelNames } from './levelNames.ts';

interface FindIfscCodeViewProps {
  /**
   * Put together by the caller, as it may contain the name of a settled bank.
   */
  readonly heading: string;
  /** Those that the customer chooses from. */
  readonly levels: readonly DirectoryLevel[];
  /** From the bank on. */
  readonly chosen: readonly DirectoryEntry[];
  /**
   * Called for any level, even one whose levels above are still open. The caller has to turn that
   * down.
   */
  readonly onChoose: (level: DirectoryLevel) => void;
  readonly onConfirm: () => void;
}

/**
 * `levels` may start below the bank while `chosen` still starts with it. A field therefore finds
 * its name by its place in `directoryLevels`: the state reads `chosen[1]` even where it is the
 * first field on the screen.
 */
export function FindIfscCodeView({ heading, levels, chosen, onChoose, onConfirm }: FindIfscCodeViewProps) {
  const l10n = useL10n(L10nTiroDirectDebit);
  // Undefined for an empty path and for one that ends above the branch.
  const branch = chosen.at(-1)?.branch;
  return (
    <SarvoScaffold
      testID="__page_search_ifsc_code_screen__"
      appBar={<SarvoAppBar title={l10n.ifscCode} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              <SarvoText.subtitle1 textAlign="center" style={styles.heading}>
                {heading}
              </SarvoText.subtitle1>
              {levels.map((level) => (
                <InputText
                  key={level}
                  isReadOnly
                  label={l10n[levelNames[level]]}
                  initValue={chosen[directoryLevels.indexOf(level)]?.name}
                  onTap={() => onChoose(level)}
                  suffix={<SarvoIcon name="search_outline" />}
                  testID={`__ifsc_${level}_texfield__`}
                />
              ))}
              {branch && <FoundCode ifsc={branch.ifsc} />}
            </View>
          }
          footer={
            <FooterButton
              text={l10n.confirm}
              onPressed={branch && onConfirm}
              testID="__ifsc_confirm_button__"
            />
          }
        />
      }
    />
  );
}

/**
 * The role "status" lets screen readers announce the code when it appears, without moving the
 * focus. The label is trimmed because the space before the code is set here, whatever the
 * translation ends with.
 */
function FoundCode({ ifsc }: { readonly ifsc: string }) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { grey5, success, textSecondary } = useColorTheme();
  return (
    <View role="status" style={[styles.found, { borderColor: grey5 }]}>
      <SarvoText.subtitle2 textAlign="center">
        {l10n.ifscCodeCollon.trim()} <SarvoText.subtitle2 color={success}>{ifsc}</SarvoText.subtitle2>
      </SarvoText.subtitle2>
      <SarvoText.body2 textAlign="center" color={textSecondary}>
        {l10n.weHaveFetchIfsc}
      </SarvoText.body2>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: spacing.l },
  heading: { paddingHorizontal: spacing.m, paddingBottom: spacing.l },
  found: {
    gap: spacing.s,
    marginHorizontal: spacing.m,
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
});
