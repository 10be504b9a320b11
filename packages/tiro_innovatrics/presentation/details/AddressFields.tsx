/*
 * Draws the fields of one address and keeps no values of its own. A place is picked on the search
 * screen and put in by withPlace, while house number and street are typed. Either way a whole new
 * address goes out through onChanged and is expected back as a prop. Which fields are marked is
 * decided by the owner through problems.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InputText, straightApostrophes } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { type PostalAddress, Screens } from 'tiro_domain';
import {
  type AddressField,
  isChosen,
  type PlaceField,
  placeFields,
  withPlace,
} from '../../domain/details/address.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { addressFormatter } from './addressFormatter.ts';

interface AddressFieldsProps {
  readonly address: PostalAddress;
  /** Keeps signs out that no address has, in place of marking them. */
  readonly isFiltered: boolean;
  /** What is shown as missing or wrong. */
  readonly problems: ReadonlySet<AddressField>;
  readonly onChanged: (address: PostalAddress) => void;
  /** The customer went on from a field. */
  readonly onLeft?: (field: AddressField) => void;
  readonly testIDs: Readonly<Record<AddressField, string>>;
}

/**
 * The key order of placeFields is both the order on the screen and the order of filling in, since
 * a place opens only after the one before it is chosen.
 */
const places = Object.keys(placeFields) as PlaceField[];
/**
 * Each row holds the field, its label, the text for too long a value, and the greatest length. The
 * const assertion keeps the keys literal, so they can index both the address and the texts.
 */
const texts = [
  ['houseNumber', 'houseLabel', 'houseRemarkIdCard', 20],
  ['streetName', 'StreetLabel', 'streetRemarkIdCard', 40],
] as const;

/** An address: its places from the official lists, the rest typed. */
export function AddressFields(props: AddressFieldsProps) {
  const { address, isFiltered, problems, onChanged, onLeft, testIDs } = props;
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroInnovatrics);
  const { inputIsInvalid } = useL10n(L10nSarvoUi);
  const choose = async (field: PlaceField) => {
    const found = await navigator.pushTyped(Screens.AddressSearch, {
      arguments: { title: l10n[`${field}Label`], addressType: placeFields[field], address },
    });
    // Coming back without a choice leaves the address alone, but onLeft is still told, because the
    // customer has been at the field. The address used here is the one from the render in which
    // the field was tapped.
    if (found) onChanged(withPlace(address, field, found.place));
    onLeft?.(field);
  };
  return (
    <>
      {places.map((field, index) => {
        // For index 0 this reads places[-1], which is undefined, so the first place is open from
        // the start.
        const parent = places[index - 1];
        const isOpen = !parent || isChosen(address[parent]);
        return (
          <InputText
            key={field}
            isReadOnly
            label={l10n[`${field}Label`]}
            initValue={address[field]?.value}
            enabled={isOpen}
            onTap={isOpen ? () => void choose(field) : undefined}
            isError={problems.has(field)}
            helpText={problems.has(field) ? l10n.errorMandatory : ''}
            testID={testIDs[field]}
          />
        );
      })}
      {texts.map(([field, label, tooLong, longest]) => {
        const text = address[field] ?? '';
        // Used for a marked field unless its text is too long. An empty house number is called
        // mandatory, a wrong one of 20 signs invalid, and one of 21 signs gets the text about
        // length.
        const problem = text ? inputIsInvalid(l10n[label]) : l10n.errorMandatory;
        return (
          <InputText
            key={field}
            label={l10n[label]}
            initValue={text}
            inputFormatters={isFiltered ? [straightApostrophes, addressFormatter] : [straightApostrophes]}
            onChanged={(typed) => onChanged({ ...address, [field]: typed })}
            onFocusChanged={({ hasFocus }) => !hasFocus && onLeft?.(field)}
            isError={problems.has(field)}
            helpText={problems.has(field) ? (text.length > longest ? l10n[tooLong] : problem) : ''}
            testID={testIDs[field]}
          />
        );
      })}
    </>
  );
}
