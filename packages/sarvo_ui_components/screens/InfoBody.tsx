/*
 * Lays out the body of information screens: a picture, a heading, free content and up to three
 * buttons in the footer. `InfoBody` takes out the props of the content and hands the remaining
 * ones to `Buttons` as a group. The text of the primary button decides whether there is a footer,
 * so the other two buttons can't appear without it. Neither component keeps state: loading and
 * disabled buttons follow from the props.
 */
import '../assets/pictures.ts';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AssetSvgImage,
  MainHeading,
  PrimaryButton,
  SecondaryButton,
  TertiaryButton,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { StickyFooterShadow } from '../scaffold/StickyFooterShadow.tsx';
import { type InfoImage, infoImages } from './InfoImage.ts';

/**
 * Names `undefined` outright, so that a caller can pass on a handler it may not have.
 */
type Press = (() => void) | undefined;

export interface InfoBodyProps {
  readonly title?: string | undefined;
  /**
   * This and the other `...Key` props end up as test IDs, not as React keys.
   */
  readonly titleKey?: string;
  readonly scrollableKey?: string;
  /**
   * Drawn as part of the heading, so it is dropped when there is no `title`.
   */
  readonly subtitle?: string | undefined;
  readonly image?: InfoImage | undefined;
  /** Shown in place of `image`. */
  readonly customImage?: ReactNode;
  /** Follows the text. */
  readonly children?: ReactNode;
  readonly refresh?: ComponentProps<typeof StickyFooterShadow>['refresh'];
  /** Without it there are no buttons at all. */
  readonly primaryButtonText?: string | undefined;
  /** Without it the button is disabled. */
  readonly onPrimaryButtonPressed?: Press;
  readonly primaryButtonKey?: string | undefined;
  readonly isPrimaryButtonLoading?: boolean | undefined;
  readonly secondaryButtonText?: string | undefined;
  /**
   * Unlike the primary button, this one is not disabled without a handler: a press then does
   * nothing. The tertiary button does the same.
   */
  readonly onSecondaryButtonPressed?: Press;
  readonly secondaryButtonKey?: string | undefined;
  readonly tertiaryButtonText?: string | undefined;
  readonly onTertiaryButtonPressed?: Press;
  readonly tertiaryButtonKey?: string | undefined;
}

/** A picture, a text, and what to do now. */
export function InfoBody(props: InfoBodyProps) {
  // Whatever is not named here lands in `buttons`, so a new prop for the content has to be added
  // to this list.
  const { title, titleKey, subtitle, image, customImage, children, scrollableKey, refresh, ...buttons } =
    props;
  // `??` falls back to `image` when `customImage` is null or undefined. A `false` is kept, and
  // then no picture is drawn at all.
  const picture =
    customImage ??
    (image && (
      <AssetSvgImage
        package="sarvo_ui_components"
        name={infoImages[image]}
        width={imageSize}
        height={imageSize}
      />
    ));
  return (
    <StickyFooterShadow
      testID={scrollableKey}
      refresh={refresh}
      content={
        <>
          {picture && <View style={styles.image}>{picture}</View>}
          {title !== undefined && (
            <MainHeading title={title} subtitle={subtitle} centerAlign testID={titleKey} />
          )}
          {children}
        </>
      }
      footer={buttons.primaryButtonText ? <Buttons {...buttons} /> : null}
    />
  );
}

function Buttons({
  primaryButtonText = '',
  secondaryButtonText,
  tertiaryButtonText,
  onPrimaryButtonPressed: onPrimary,
  ...buttons
}: InfoBodyProps) {
  // The primary handler is wrapped only if there is one, since `undefined` is what disables the
  // button. The wrappers also keep the button's own arguments from the handlers.
  return (
    <VerticalButtonsLayout
      primaryButton={
        <PrimaryButton
          text={primaryButtonText}
          onPressed={onPrimary && (() => onPrimary())}
          testID={buttons.primaryButtonKey}
          isLoading={buttons.isPrimaryButtonLoading}
        />
      }
      secondaryButton={
        secondaryButtonText ? (
          <SecondaryButton
            text={secondaryButtonText}
            onPressed={() => buttons.onSecondaryButtonPressed?.()}
            testID={buttons.secondaryButtonKey}
          />
        ) : undefined
      }
      tertiaryButton={
        tertiaryButtonText ? (
          <TertiaryButton
            text={tertiaryButtonText}
            onPressed={() => buttons.onTertiaryButtonPressed?.()}
            testID={buttons.tertiaryButtonKey}
          />
        ) : undefined
      }
    />
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads. `InfoBody` needs it only
 * when drawn.
 */
const imageSize = 136;

/**
 * The limits hold for a `customImage` too: its box is at most 136 wide and high.
 */
const styles = StyleSheet.create({
  image: {
    marginTop: 64,
    alignSelf: 'center',
    maxWidth: imageSize,
    maxHeight: imageSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
