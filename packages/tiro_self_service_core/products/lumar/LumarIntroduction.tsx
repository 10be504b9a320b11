/*
 * Explains a credit line in three illustrated steps and then offers two ways to learn more, a
 * video and the help pages. The texts come from the translations, and so does the video's path,
 * which is joined to the site of the registered WebPages when the row is tapped. The screen loads
 * nothing and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { WebPages } from 'sarvo_shared_core';
import {
  MainHeading,
  MenuItemRow,
  radius,
  SectionDivider,
  SectionHeading,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { openHelp, Screens } from 'tiro_domain';
import { ContractIntroHowToItem } from '../../introduction/ContractIntroHowToItem.tsx';
import { introPicture } from '../../introduction/introPictures.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';

/** How a Lumar credit line is used. */
export function LumarIntroduction() {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const { grey6 } = useColorTheme();
  const openVideo = () => {
    const { href: url } = new URL(l10n.contractIntroLumarVideoUrl, core.di.get(WebPages).site);
    // Nothing here waits for the web view to close, hence the void.
    void core.navigator.pushTyped(Screens.WebViewScreen, {
      arguments: { title: l10n.contractIntroLumarTitle, url },
    });
  };
  return (
    <>
      <MainHeading
        title={l10n.contractIntroLumarWelcome}
        subtitle={l10n.contractIntroLumarDescription}
        centerAlign
      />
      <View style={[styles.frame, { borderColor: grey6 }]}>
        <SectionHeading title={l10n.contractIntroLumarHowItsWorks} />
        <ContractIntroHowToItem
          picture="contract"
          title={l10n.contractIntroLumarFirst}
          description={l10n.contractIntroLumarFirstDescription}
        />
        <ContractIntroHowToItem
          picture="lumar_graph_image"
          title={l10n.contractIntroLumarSecond}
          description={l10n.contractIntroLumarSecondDescription}
        />
        <ContractIntroHowToItem
          picture="repayment"
          title={l10n.contractIntroLumarThird}
          description={l10n.contractIntroLumarThirdDescription}
        />
      </View>
      <SectionDivider />
      <SectionHeading title={l10n.contractIntroFindOutMore} />
      <MenuItemRow
        icon={introPicture('home_theatre', 28)}
        label={l10n.contractIntroLumarVideoLink}
        onTap={openVideo}
      />
      <MenuItemRow
        icon={introPicture('faq', 28)}
        label={l10n.contractIntroLumarFaqLink}
        onTap={() => openHelp(core)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { margin: spacing.m, borderWidth: 1, borderRadius: radius.m },
});
