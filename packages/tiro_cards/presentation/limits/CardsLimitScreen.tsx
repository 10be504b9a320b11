import { ScrollView, StyleSheet } from 'react-native';
import { useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, TabbedPages, useLoaded } from 'sarvo_ui_components';
import type { SettableLimit, SpendingLimit, SpendingLimits } from '../../domain/SpendingLimit.ts';
import { CardRepositoryToken } from '../../infrastructure/CardRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { LimitCard } from './LimitCard.tsx';
import { limitSettings } from './limitSettings.ts';
import type { ShownLimit } from './limitTexts.ts';

const amounts = ['POS_PURCHASE', 'CNP_PURCHASE', 'ATM_DRAW_CR'] as const;
const usages = ['POS_NUMBER_USAGE', 'CNP_NUMBER_USAGE', 'ATM_NUMBER_USAGE'] as const;

const isSettable = (limit: SpendingLimit): limit is SpendingLimit<SettableLimit> =>
  Object.hasOwn(limitSettings, limit.type);

/** How much a card can be used in a day. */
export function CardsLimitScreen({ pcid }: { readonly pcid: string }) {
  const l10n = useL10n(L10nTiroCards);
  const repository = useDependency(CardRepositoryToken);
  const limits = useLoaded(() => repository.getSpendingLimits(pcid));
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroCardsLimitScreenTitle} />}
      body={
        <LoadedView content={limits} screenName="credit_card_limit">
          {(value) => (
            <TabbedPages
              pages={[
                {
                  title: l10n.tiroCardsLimitAmountTitle,
                  content: (
                    <Limits pcid={pcid} limits={value} types={amounts} text={l10n.tiroCardsLimitAmountDesc} />
                  ),
                },
                {
                  title: l10n.tiroCardsLimitUsageTitle,
                  content: (
                    <Limits pcid={pcid} limits={value} types={usages} text={l10n.tiroCardsLimitUsageDesc} />
                  ),
                },
              ]}
            />
          )}
        </LoadedView>
      }
    />
  );
}

interface LimitsProps {
  readonly pcid: string;
  readonly limits: SpendingLimits;
  readonly types: readonly ShownLimit[];
  readonly text: string;
}

function Limits({ pcid, limits, types, text }: LimitsProps) {
  const navigator = useNavigator();
  const shown = types.flatMap((type) => limits[type] ?? []);
  const change = (limit: SpendingLimit<SettableLimit>) => {
    const [screen] = limitSettings[limit.type].screens;
    void navigator.pushTyped(screen, { arguments: { pcid, limit, total: limits.AGGREGATE?.value } });
  };
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {shown.length > 0 && <SarvoText.body2>{text}</SarvoText.body2>}
      {shown.map((limit) => (
        <LimitCard
          key={limit.type}
          limit={limit}
          onTap={isSettable(limit) ? () => change(limit) : undefined}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { padding: spacing.m, gap: spacing.l } });
