/*
 * Draws the personal details as a list of rows, with a pencil on those that can be changed. The
 * props are first turned into an array of details, and one loop then draws them all, so a new row
 * needs just an entry in that array. Nothing is kept here: values and handlers come from the
 * caller, and masking the phone number happens on the way to the screen.
 */
import { Fragment } from 'react';
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, ListDivider, SarvoIconButton } from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { UserPersonalInfo } from 'tiro_personal_core';
import { L10nTiroPersonal } from 'tiro_personal_core/texts';

/** None where it can't be changed. */
type Edit = (() => void) | undefined;

/**
 * An undefined handler is how the caller makes a row read-only; no separate flag says so.
 */
interface PersonalDetailsViewProps {
  /** None until it is loaded. */
  readonly info: UserPersonalInfo | undefined;
  /**
   * Comes in unmasked, and is an empty string where there is none.
   */
  readonly phoneNumber: string;
  readonly hasUsername: boolean;
  readonly onEditFullName: Edit;
  readonly onEditGender: Edit;
  readonly onEditPhoneNumber: Edit;
  readonly onEditEmail: Edit;
}

interface Detail {
  readonly title: string;
  readonly value: string | undefined;
  readonly onEdit?: Edit;
  /**
   * Also the React key of the row, so it must be unique in the list. "personalDetailGender" gives
   * the test IDs "__personalDetailGender__" and "__personalDetailGenderEditButton__".
   */
  readonly testID: string;
}

export function PersonalDetailsView({ info, phoneNumber, hasUsername, ...on }: PersonalDetailsViewProps) {
  const l10n = useL10n(L10nTiroPersonal);
  const genders = {
    female: l10n.tiroPersonalProfileMenuFemaleName,
    male: l10n.tiroPersonalProfileMenuMaleName,
  };
  // Has no onEdit, so the username never gets a pencil.
  const username = {
    title: l10n.tiroPersonalProfileMenuUsername,
    value: info?.username,
    testID: 'personalDetailUsername',
  };
  // The order here is the order on the screen. A missing name or gender ends up as an empty text
  // in the loop below, while a missing or empty email shows noneYet. The mask replaces a word
  // character that has at least four characters after it: "0912345678" becomes "******5678", and a
  // text of four characters or fewer stays readable.
  const details: readonly Detail[] = [
    ...(hasUsername ? [username] : []),
    {
      title: l10n.tiroPersonalProfileMenuFullname,
      value: info?.fullName,
      onEdit: on.onEditFullName,
      testID: 'personalDetailFullname',
    },
    {
      title: l10n.tiroPersonalProfileMenuGender,
      value: info?.gender && genders[info.gender],
      onEdit: on.onEditGender,
      testID: 'personalDetailGender',
    },
    {
      title: l10n.tiroPersonalProfileMenuPrimaryPhonenumber,
      value: maskedExceptTrailing(phoneNumber),
      onEdit: on.onEditPhoneNumber,
      testID: 'personalDetailPhoneNumber',
    },
    {
      title: l10n.tiroPersonalProfileMenuEmailAddress,
      value: info?.email || l10n.noneYet,
      onEdit: on.onEditEmail,
      testID: 'personalDetailEmailAddress',
    },
  ];
  return (
    <SarvoScaffold
      testID="__PersonalDetailsScreen__"
      appBar={
        <SarvoAppBar
          testID="__personalDetailsMenuAppBar__"
          title={l10n.tiroPersonalProfileMenuPersonalDetails}
        />
      }
      body={
        <ProgressContainer isLoading={info === undefined} keepContentVisible={false}>
          <StickyFooterShadow
            content={details.map(({ title, value = '', onEdit, testID }, index) => (
              <Fragment key={testID}>
                {index > 0 && <ListDivider />}
                <ExtendedInfoListItem
                  testID={`__${testID}__`}
                  title={title}
                  value={value}
                  iconButton={
                    onEdit && (
                      <SarvoIconButton
                        icon="pencil_outline"
                        label={`${l10n.edit}: ${title}`}
                        onPressed={onEdit}
                        testID={`__${testID}EditButton__`}
                      />
                    )
                  }
                />
              </Fragment>
            ))}
          />
        </ProgressContainer>
      }
    />
  );
}

/** "******5678": the last four characters are enough to know one's own number. */
const maskedExceptTrailing = (text: string) => text.replace(/\w(?=.{4})/g, '*');
