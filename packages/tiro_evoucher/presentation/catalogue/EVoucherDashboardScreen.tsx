/*
 * Shows the way into the shop: rows to the buyer's own vouchers and to the merchants, a belt of
 * categories, and a section with some vouchers for each category. The groups are loaded once by
 * the screen and handed to ShopWindow, which draws the belt and the sections from the same array.
 * Both lead to the category screen through openGroup. Pulling to refresh reloads the same content
 * that LoadedView shows.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  ActionBelt,
  HeadingButton,
  ListDivider,
  ListItemRow,
  SarvoText,
  Section,
  SectionDivider,
  SectionHeading,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import {
  circularBeltItem,
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  useLoaded,
} from 'sarvo_ui_components';
import type { EVoucherCategoryGroup } from '../../domain/EVoucher.ts';
import { VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { drawn } from '../pictures.ts';
import { SearchAction } from '../search/SearchAction.tsx';
import { useVouchers } from '../useVouchers.ts';
import { VoucherRow } from './VoucherRow.tsx';

/** The shop's window: a few vouchers of each category. */
export function EVoucherDashboardScreen() {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  // One object serves both purposes below: LoadedView draws from it, and the refresh control takes
  // isLoading and reload from it.
  const groups = useLoaded(() => vouchers.retrieveVoucherCategoryGroup());
  return (
    <SarvoScaffold
      testID="__evoucherDashboard__"
      appBar={
        <SarvoAppBar
          title={l10n.tiroEvoucherVoucherDashboardScreenName}
          actions={[<SearchAction key="search" flag="us_76391_search_voucher_dashboard" />]}
        />
      }
      body={
        <LoadedView content={groups} screenName="evoucher_dashboard">
          {(shown) => (
            <StickyFooterShadow
              refresh={{ isLoading: groups.isLoading, onRefresh: groups.reload }}
              content={<ShopWindow groups={shown} />}
            />
          )}
        </LoadedView>
      }
    />
  );
}

/**
 * Walks through groups twice, so three groups give three circles in the belt and, below it, three
 * sections in the same order. With no groups the two rows, the heading and the closing line
 * remain. A group without products still gets its heading and its button.
 */
function ShopWindow({ groups }: { readonly groups: readonly EVoucherCategoryGroup[] }) {
  const l10n = useL10n(L10nTiroEvoucher);
  const { textSecondary } = useColorTheme();
  const navigator = useNavigator();
  // Sends the name along as the title, so the next screen has its heading before any voucher is
  // loaded. The id becomes categoryGroupId and merchantId is left out, which makes that screen
  // list by category. void drops the promise, since nothing here waits for the screen to close.
  const openGroup = ({ id, name }: EVoucherCategoryGroup) =>
    void navigator.pushTyped(VoucherScreens.EVoucherCategoryDetailsScreen, {
      arguments: { title: name, categoryGroupId: id },
    });
  return (
    <>
      <ListItemRow
        title={l10n.tiroEvoucherMyVoucher}
        subtitle={l10n.tiroEvoucherCheckRecentVoucher}
        leading={drawn('claim', 40)}
        showArrow
        onTap={() => void navigator.pushTyped(VoucherScreens.EVoucherMyVoucherScreen)}
        testID="__myVouchersRow__"
      />
      <ListDivider />
      <ListItemRow
        title={l10n.tiroEvoucherCategoryDetailsShopByMerchant}
        leading={drawn('merchant', 40)}
        showArrow
        onTap={() => void navigator.pushTyped(VoucherScreens.EvoucherMerchaintListScreen)}
        testID="__merchantsRow__"
      />
      <SectionDivider />
      <SectionHeading title={l10n.tiroEvoucherSelectCategoryHeading} />
      <View style={styles.belt}>
        <ActionBelt
          items={groups.map((group) =>
            circularBeltItem(group.id, {
              imageUrl: group.imageUrl,
              label: group.name,
              // Same target as the button in the group's section heading further down.
              onTap: () => openGroup(group),
              testID: `__category_${group.id}__`,
            }),
          )}
          minItemWidth={75}
          fixedWidthItems
        />
      </View>
      {groups.map((group) => (
        <Fragment key={group.id}>
          <SectionDivider />
          <Section
            heading={
              <SectionHeading
                title={group.name}
                button={<HeadingButton text={l10n.tiroEvoucherViewAll} onPressed={() => openGroup(group)} />}
              />
            }
          >
            {group.products.map((voucher) => (
              <VoucherRow key={voucher.id} voucher={voucher} />
            ))}
          </Section>
        </Fragment>
      ))}
      <View style={styles.end}>
        <SarvoText.caption1 color={textSecondary} textAlign="center">
          {l10n.tiroEvoucherThatsAllForNow}
        </SarvoText.caption1>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ belt: { paddingBottom: spacing.m }, end: { padding: spacing.l } });
