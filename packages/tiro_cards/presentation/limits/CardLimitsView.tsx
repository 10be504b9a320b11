/*
 * Shows a card's limits on two tabs, one for amounts and one for the number of uses. The limits
 * come in as loaded content, so the tabs are drawn only once there is a value. Both tabs use the
 * same list, which picks its own types out of all limits. A limit can be tapped only if there are
 * settings for it, and the tap is passed up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing } from 'sarvo_ui';
import {
  type LoadedContent,
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  TabbedPages,
} from 'sarvo_ui_components';
import type { SettableLimit, SpendingLimit, SpendingLimits } from '../../domain/SpendingLimit.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { LimitCard } from './LimitCard.tsx';
import { limitSettings } from './limitSettings.ts';
import type { ShownLimit } from './limitTexts.ts';

/**
 * The order here is the order of the cards on the tab.
 */
const amounts = ['POS_PURCHASE', 'CNP_PURCHASE', 'ATM_DRAW_CR'] as const;
const usages = ['POS_NUMBER_USAGE', 'CNP_NUMBER_USAGE', 'ATM_NUMBER_USAGE'] as const;

interface CardLimitsViewProps {
  readonly limits: LoadedContent<SpendingLimits>;
  /**
   * Gets settable limits only, so the caller can look up their settings without a check.
   */
  readonly onChange: (limit: SpendingLimit<SettableLimit>) => void;
}

export function CardLimitsView({ limits, onChange }: CardLimitsViewProps) {
  const l10n = useL10n(L10nTiroCards);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroCardsLimitScreenTitle} />}
      body={
        <LoadedView content={limits} screenName="credit_card_limit">
          {(value) => {
            // What both tabs share; they differ in the types they pick and the text above them.
            const list = { limits: value, onChange };
            return (
              <TabbedPages
                pages={[
                  {
                    title: l10n.tiroCardsLimitAmountTitle,
                    content: <Limits {...list} types={amounts} text={l10n.tiroCardsLimitAmountDesc} />,
                  },
                  {
                    title: l10n.tiroCardsLimitUsageTitle,
                    content: <Limits {...list} types={usages} text={l10n.tiroCardsLimitUsageDesc} />,
                  },
                ]}
              />
            );
          }}
        </LoadedView>
      }
    />
  );
}

interface LimitsProps {
  readonly limits: SpendingLimits;
  readonly types: readonly ShownLimit[];
  readonly text: string;
  readonly onChange: (limit: SpendingLimit<SettableLimit>) => void;
}

function Limits({ limits, types, text, onChange }: LimitsProps) {
  // A type the card has no limit for is skipped. If only ATM_NUMBER_USAGE is there of the three
  // usages, that tab shows one card. If none is there, the text above goes too.
  const shown = types.flatMap((type) => limits[type] ?? []);
  return (
    <StickyFooterShadow
      content={
        <View style={styles.list}>
          {shown.length > 0 && <SarvoText.body2>{text}</SarvoText.body2>}
          {shown.map((limit) => (
            <LimitCard
              key={limit.type}
              limit={limit}
              onTap={isSettable(limit) ? () => onChange(limit) : undefined}
            />
          ))}
        </View>
      }
    />
  );
}

/**
 * The keys of `limitSettings` decide what can be changed: a new entry there makes its limit
 * tappable here. Only own keys count, so a name that every object inherits doesn't pass.
 */
const isSettable = (limit: SpendingLimit): limit is SpendingLimit<SettableLimit> =>
  Object.hasOwn(limitSettings, limit.type);

const styles = StyleSheet.create({ list: { padding: spacing.m, gap: spacing.l } });
