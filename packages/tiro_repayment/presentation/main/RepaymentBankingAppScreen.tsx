/*
 * Shows the banks as a grid of radio tiles, three to a row, and closes with the bank that is
 * tapped. One tile may be marked from the start: the bank passed in or, failing that, the one
 * remembered in storage. The mark is a hint and not a result, so leaving without a tap hands back
 * no bank. Nothing is written to storage here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { radius, SarvoText, SvgPicture, spacing, ToggleArea, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { banks } from '../../domain/methods/banks.ts';
import type { RepaymentBank } from '../../domain/methods/RepaymentBank.ts';
import type { RepaymentBankingAppRouteArgs } from '../../domain/screens.ts';
import { repaymentStorage } from '../../infrastructure/repaymentStorage.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { bankMark } from './bankMark.ts';

/** Closes with the bank whose app will make the transfer. */
export function RepaymentBankingAppScreen({ selectedBank }: RepaymentBankingAppRouteArgs) {
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroRepayment);
  const previous = usePreviousBank();
  // The bank of the current choice wins over the remembered one. Both are compared by shortName,
  // which therefore has to be unique among the banks; it is the key of the tiles as well.
  const selected = selectedBank?.shortName ?? previous;
  return (
    <SarvoScaffold
      testID="__bankingAppScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentMobileBankingApps} testID="__bankingAppBar__" />}
      body={
        <StickyFooterShadow
          content={
            <>
              <SarvoText.body2 style={styles.prompt} testID="__bankingAppTitle__">
                {l10n.repaymentPleaseChooseYourBankingApp}
              </SarvoText.body2>
              <View
                role="radiogroup"
                aria-label={l10n.repaymentPleaseChooseYourBankingApp}
                style={styles.grid}
                testID="__bankingAppGrid__"
              >
                {banks.map((bank) => (
                  <BankTile
                    key={bank.shortName}
                    bank={bank}
                    isSelected={bank.shortName === selected}
                    onTap={() => close(bank)}
                  />
                ))}
              </View>
            </>
          }
        />
      }
    />
  );
}

/**
 * Gives undefined on the first render, because storage answers later. The grid is drawn without
 * waiting, and the mark appears once the name has been read.
 */
function usePreviousBank(): string | undefined {
  const { di } = useSarvoCore();
  const [shortName, setShortName] = useState<string>();
  useEffect(() => {
    void repaymentStorage(di).getPreviousMobileBankingAppShortName().then(setShortName);
  }, [di]);
  return shortName;
}

interface BankTileProps {
  readonly bank: RepaymentBank;
  readonly isSelected: boolean;
  readonly onTap: () => void;
}

/**
 * The label for screen readers is the full name, while the tile shows the short one. The testID
 * tells the state as well: it ends in "-selected__" when marked and in "-__" when not.
 */
function BankTile({ bank, isSelected, onTap }: BankTileProps) {
  const { white, info, grey4 } = useColorTheme();
  const look = { backgroundColor: white, borderColor: isSelected ? info : grey4 };
  return (
    <View style={styles.cell}>
      <ToggleArea
        role="radio"
        label={bank.name}
        isChecked={isSelected}
        onPress={onTap}
        testID={`__bankingAppListItem-${bank.shortName}-${isSelected ? 'selected' : ''}__`}
        style={[styles.tile, look]}
      >
        <SvgPicture markup={bankMark(bank)} width={32} height={32} fit="contain" />
        <SarvoText.caption2 textAlign="center">
          {bank.shortName.replace(longEnd, mayBreak)}
        </SarvoText.caption2>
      </ToggleArea>
    </View>
  );
}

/** Where a name that is wider than its tile goes on in a second line. */
const longEnd = /(?=(POST)?BANK$)/;
/**
 * A zero-width space: it can't be seen but allows a line break. The pattern matches a position and
 * no letters, so the replacement inserts and removes nothing. ABCPOSTBANK may break before
 * POSTBANK and ABCBANK before BANK, while a name that ends in "Bank" stays whole, as case counts.
 */
const mayBreak = '\u200b';

/**
 * Each cell adds spacing.xs around its tile, so the grid takes that much off its own side padding;
 * the outer tiles then line up with the prompt at spacing.m. Three cells of 33.33% make 99.99% and
 * fit in one row.
 */
const styles = StyleSheet.create({
  prompt: { padding: spacing.m },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: spacing.m - spacing.xs,
    paddingBottom: spacing.m,
  },
  cell: { width: '33.33%', padding: spacing.xs },
  tile: {
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.xs,
    borderWidth: 1,
    borderRadius: radius.s,
  },
});
