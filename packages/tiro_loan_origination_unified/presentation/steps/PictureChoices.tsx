/*
 * Draws a prompt, an optional error and a grid of pictures that forms one radio group, named after
 * the prompt. It keeps no selection: `isSelected` comes in and `onTap` goes out, so the marked
 * picture changes once the parent renders with new choices.
 */
import { StyleSheet, View } from 'react-native';
import { Alert, NetworkSvgImage, OptionItem, spacing, WrapGrid } from 'sarvo_ui';
import { ShimmerContainer } from '../shared/ShimmerContainer.tsx';
import { Prompt } from './Prompt.tsx';

/**
 * The name is also the React key, so it has to be unique within a list. Where it is missing, the
 * position serves as the key.
 */
interface PictureChoice {
  /** Of the test key. */
  readonly name: string | undefined;
  readonly label: string;
  /**
   * Also the key of the image: a new address mounts a new image instead of updating the one
   * before.
   */
  readonly imageUrl: string;
  readonly isSelected: boolean;
  readonly onTap: () => void;
}

interface PictureChoicesProps {
  readonly prompt: string;
  readonly choices: readonly PictureChoice[];
  readonly error?: string | undefined;
}

/** A question whose answers are pictures. */
export function PictureChoices({ prompt, choices, error }: PictureChoicesProps) {
  return (
    <>
      <Prompt>{prompt}</Prompt>
      {/* Under so many pictures nobody would see it. */}
      {error && <Alert type="error" text={error} hasPadding allCornersRounded />}
      <View role="radiogroup" aria-label={prompt} style={styles.choices}>
        <WrapGrid>
          {choices.map(({ name, label, imageUrl, isSelected, onTap }, index) => (
            <OptionItem
              key={name ?? index}
              itemKey={`__item-${name}__`}
              label={label}
              image={
                <NetworkSvgImage
                  key={imageUrl}
                  uri={imageUrl}
                  width={56}
                  height={56}
                  fit="contain"
                  placeholder={<ShimmerContainer />}
                />
              }
              isSelected={isSelected}
              onTap={onTap}
            />
          ))}
        </WrapGrid>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ choices: { paddingBottom: spacing.m } });
