/*
 * Shows the lender's text, the app version, the user's id and, for staff, an insider row with copy
 * buttons. Device and user data load once through readDevice, while insider status is read again
 * after opening and after a visit to the staff portal. Taps on the version go to a counter, whose
 * fifth count opens that portal. The later reading of the status takes precedence over the loaded
 * one.
 */
import { IPlatformService } from 'kub_platform';
import { ok } from 'neverthrow';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IIdentityRepository } from 'sarvo_auth';
import { type ServiceLocator, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GlobalTrackingProperties, ICurrentUserRepository, isGuest } from 'sarvo_shared_core';
import { ListDivider, SarvoSnackBar, SarvoText, spacing } from 'sarvo_ui';
import {
  CopyButton,
  LoadedPart,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  useLoaded,
} from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { documentsRepository } from '../../infrastructure/documentsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContentMarkdown } from '../shared/ContentMarkdown.tsx';

/** Who the lender is, and which app of whose this is: what its support asks for. */
function AboutUsScreen({ insiderBaseUrl }: { readonly insiderBaseUrl: string }) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  const content = useLoaded(() => documentsRepository(di).getDocumentById('aboutUs'));
  const { value: device } = useLoaded(async () => ok(await readDevice(di)));
  // Undefined until readInsider has answered, which lets the next lines tell "not yet read" from
  // "no".
  const [isInsider, setIsInsider] = useState<boolean>();
  const userId = device?.userId ?? '';
  // A fresh answer wins, even false over a loaded true; before that the loaded value counts, and
  // before loading nobody is staff.
  const isStaff = isInsider ?? device?.isInsider ?? false;

  /** The customer may have become one elsewhere. */
  const readInsider = async () => {
    // Must come before isInsider: the refresh asks for updated claims, and without it the question
    // could be answered from old ones.
    await di.get(IIdentityRepository).refreshToken({ updateClaims: true });
    const hasBecome = await di.get(ICurrentUserRepository).isInsider();
    setIsInsider(hasBecome);
    return hasBecome;
  };
  useOnOpened(async () => {
    // Anonymous users are left out, so no token is refreshed for them.
    if (!(await di.get(ICurrentUserRepository).isCurrentUserAnonymous())) await readInsider();
  });

  /** The portal for the lender's staff, behind five quick taps. */
  const becomeInsider = async () => {
    // URLSearchParams encodes the id. The question mark is added here, so the base address must
    // not bring a query of its own.
    const url = `${insiderBaseUrl}?${new URLSearchParams({ userId })}`;
    await navigator.pushTyped(Screens.WebViewScreen, {
      arguments: { title: l10n.insiderWebviewTitle, url, showNavigationBar: true, showMenu: false },
    });
    // Read again after the push has resolved; the tracking flag and the message follow only if the
    // status was gained.
    if (!(await readInsider())) return;
    di.get(GlobalTrackingProperties).isInsider = true;
    SarvoSnackBar.show(L10nTiroContent.insiderSuccessMessage);
  };
  // Equality, not "at least": with >= the sixth and seventh tap would open the portal again.
  const taps = useTapCounter((count) => count === 5 && void becomeInsider());
  // A count of 0 becomes an empty string and trim removes the space: "1.2" at rest, "1.2 4" after
  // four taps, and nothing before the device data is there.
  const version = `${device?.version ?? ''} ${taps.count || ''}`.trim();
  const copyButton = (label: string, text: string) => isStaff && <CopyButton label={label} text={text} />;
  return (
    <SarvoScaffold
      testID="__aboutUsScreen__"
      appBar={<SarvoAppBar title={l10n.menuAboutus} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <LoadedPart content={content} screenName="about_us_screen">
                {({ title, text }) => (
                  <Row title={title}>
                    <ContentMarkdown text={text} />
                  </Row>
                )}
              </LoadedPart>
              <ListDivider />
              <Pressable
                disabled={!device?.isSignedIn}
                onPress={() => !isStaff && taps.add()}
                testID="__aboutUsVersion__"
              >
                <Row title={l10n.version} action={copyButton(l10n.version, version)}>
                  <SarvoText.body2>{version}</SarvoText.body2>
                </Row>
              </Pressable>
              {userId !== '' && (
                <>
                  <ListDivider />
                  <Row title="ID" action={copyButton('ID', userId)}>
                    <SarvoText.body2 selectable>{userId}</SarvoText.body2>
                  </Row>
                </>
              )}
              {isStaff && (
                <>
                  <ListDivider />
                  <Row title="Insider" />
                </>
              )}
            </>
          }
        />
      }
    />
  );
}

async function readDevice(di: ServiceLocator) {
  const users = di.get(ICurrentUserRepository);
  // Runs the four reads together; if one fails, the whole device record does.
  const [{ version, buildNumber }, userId, isInsider, user] = await Promise.all([
    di.get(IPlatformService).getPackageInfo(),
    users.userId(),
    users.isInsider(),
    users.getCurrentUser(),
  ]);
  return {
    // Browsers have no build number.
    version: buildNumber === '' ? version : `${version} (${buildNumber})`,
    userId,
    isInsider,
    isSignedIn: user !== undefined && !isGuest(user),
  };
}

/** Counts the taps of three seconds. */
function useTapCounter(onCounted: (count: number) => void) {
  const [count, setCount] = useState(0);
  // The effect below depends on this flag and not on the count, so the timer starts with the first
  // tap and later taps don't extend it: taps at 0, 1 and 2 seconds are all cleared at 3.
  const isCounting = count > 0;
  useEffect(() => {
    if (!isCounting) return undefined;
    const timer = setTimeout(() => setCount(0), 3000);
    return () => clearTimeout(timer);
  }, [isCounting]);
  // Gives the effect the callback of the latest render without making it a dependency; otherwise
  // each render's new function would report the same count again.
  const tell = useEffectEvent(onCounted);
  // Also runs on mount and after a reset, both with 0, so the callback must tolerate that.
  useEffect(() => void tell(count), [count]);
  // Adds to the previous state, so quick taps before a render are all counted.
  return { count, add: () => setCount((before) => before + 1) };
}

interface RowProps {
  readonly title: string;
  /**
   * May be false, as copyButton returns for those who are not staff; React then renders nothing.
   */
  readonly action?: ReactNode;
  readonly children?: ReactNode;
}

function Row({ title, action, children }: RowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <SarvoText.subtitle1 role="heading" aria-level={2}>
          {title}
        </SarvoText.subtitle1>
        {children}
      </View>
      {action}
    </View>
  );
}

/** `insiderBaseUrl` is where the portal for the lender's own staff stands. */
export const aboutUsScreen = (insiderBaseUrl: string) => () => (
  <AboutUsScreen insiderBaseUrl={insiderBaseUrl} />
);

/**
 * The texts take the remaining width, which keeps the action at the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
});
