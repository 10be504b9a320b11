/*
 * Lists the benefits of a service and, where there are any, its conditions under a heading of
 * their own. `VasInformation` finds the text keys by type in `vasBenefits`; `Explanation` turns
 * them into text and drops what the current language leaves blank. There is no state, so the type
 * and the language decide all that is shown.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  ListDivider,
  SarvoText,
  SectionDivider,
  SectionHeading,
  spacing,
  UnorderedList,
  useColorTheme,
} from 'sarvo_ui';
import type { VasType } from '../../domain/offers/VasProduct.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { VasPicture } from './VasPicture.tsx';
import { vasBenefits } from './vasBenefits.ts';
import type { Text } from './vasKinds.ts';

/** What a service gives, and when it doesn't. */
export function VasInformation({ type }: { readonly type: Exclude<VasType, 'ha'> }) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // Kinds without conditions, such as `ppi`, get an empty list, and the whole section goes,
  // divider and heading included.
  const { heading, benefits, conditions = [] } = vasBenefits[type];
  // A divider comes before each benefit but the first, so three benefits have two dividers and
  // none hangs below the last.
  return (
    <>
      <SectionHeading title={l10n[heading]} />
      {benefits.map(({ picture, ...texts }, index) => (
        <View key={texts.title}>
          {index > 0 && <ListDivider />}
          <View style={styles.benefit}>
            <VasPicture motif={picture} />
            <Explanation {...texts} />
          </View>
        </View>
      ))}
      {conditions.length > 0 && (
        <>
          <SectionDivider />
          <SectionHeading title={l10n.termsConditions} />
          <View style={styles.conditions}>
            {conditions.map((texts) => (
              <Explanation key={texts.title} {...texts} />
            ))}
          </View>
        </>
      )}
    </>
  );
}

interface ExplanationProps {
  readonly title: Text;
  readonly description?: Text;
  readonly points?: readonly Text[];
}

/** Some languages have less to say, and a blank in its place. */
function Explanation({ title, description, points = [] }: ExplanationProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { textSecondary } = useColorTheme();
  // A missing key and a blank translation end alike: neither leaves an empty paragraph.
  const text = description && l10n[description].trim();
  // Filters the translations, not the keys: three points of which one is blank give two bullets.
  // If all are blank, the list is left out too.
  const items = points.map((point) => l10n[point]).filter((point) => point.trim());
  return (
    <View style={styles.explanation}>
      <SarvoText.subtitle2>{l10n[title]}</SarvoText.subtitle2>
      {text ? <SarvoText.body2 color={textSecondary}>{text}</SarvoText.body2> : null}
      {items.length > 0 && <UnorderedList items={items} />}
    </View>
  );
}

/**
 * Without `flexShrink` a long explanation would run past the edge of the row instead of wrapping
 * beside the picture, as React Native shrinks nothing by default.
 */
const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  conditions: { gap: spacing.m, padding: spacing.m, paddingTop: 0 },
  explanation: { flexGrow: 1, flexShrink: 1, gap: spacing.xs },
});
