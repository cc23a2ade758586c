/*
 * Draws the typed and chosen fields of the additional, residential and workplace sections. The
 * sections keep no form values of their own: they read the form and errors they are given and
 * report each edit through `change`. useKinds builds the props for each kind of field, so
 * cleaning, limits and error texts are the same wherever a kind is used. Refs lead the focus from
 * one input to the next, and places and branches are chosen on pages that answer through a
 * callback.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { numPadReturnType } from '@/bank/labels';
import { ChoiceBox, ChoiceField } from '@/commons/ktv/ChoiceField';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Menu } from '@/commons/ui/Menu';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { DateParts, type FieldHandle } from '../pieces/DateParts';
import type { TypedField } from './identityForm';
import type { CityChoice } from './ProvinceList';
import type { Fields } from './useIdentityForm';

/** The props of each kind of field. */
function useKinds({ form, errors, change }: Fields) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();

  // The base of the three typed kinds. `read` cleans the text before it enters the form, so what
  // it removes is neither shown nor sent.
  const typed = (field: TypedField, label: TextKey, read = (text: string) => text) => ({
    placeholder: t(label),
    input: form[field],
    errorMessage: errors[field],
    ...({ returnKeyType: numPadReturnType(), textContentType: 'none' } as const),
    // The patch has one key, and `change` uses that key to drop the field's error as well.
    onChangeText: (text: string) => change({ [field]: read(text) }),
  });

  return {
    // Everything but the letters A to Z goes, spaces and hyphens too: 'Mary Ann 2' becomes
    // 'MaryAnn'.
    latin: (field: TypedField, label: TextKey) =>
      typed(field, label, (text) => text.replace(/[^A-Za-z]/g, '')),
    // maxLength is the upper end of the ranges whose lower end stands in leastLengths: 3 to 4 for
    // an area code, exactly 8 for a phone and 10 for a postal code.
    digits: (field: TypedField, label: TextKey, maxLength: number) => ({
      ...typed(field, label, digitsIn),
      keyboardType: 'phone-pad' as const,
      maxLength,
    }),
    // The text is kept as typed, blanks included; hasHome trims it only to judge it.
    address: (field: TypedField, label: TextKey) => ({
      ...typed(field, label),
      multiline: true,
      maxLength: 100,
      align: 'start' as const,
      style: { height: 88 },
    }),
    // The list page gets onSelect as a parameter and hands the choice back through it. The
    // returned onPress also serves as the submit action of the input before, so the keyboard's key
    // leads on to the list.
    city: (label: TextKey, value: string | undefined, onSelect: (choice: CityChoice) => void) => ({
      placeholder: t(label),
      value,
      icon: 'map-marker-outline' as const,
      onPress() {
        Keyboard.dismiss();
        navigation.navigate('provinceList', { header: t(label), onSelect });
      },
    }),
  };
}

/**
 * Keyed by the codes that the form stores and customerOf sends; only the texts shown are
 * translated.
 */
const maritalStatuses = { S: 'OpenAccount.single', M: 'OpenAccount.married' } as const;

export function AdditionalInfo(fields: Fields) {
  const { form, errors, change } = fields;
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { latin, city } = useKinds(fields);
  // The first name's `next` and the surname's `Ref` share this ref, which is how the focus passes
  // between them.
  const surname = useRef<FieldHandle>(null);
  // Built ahead of the markup because two elements use it: the field itself and the surname input,
  // whose submit key opens the same list. The whole choice is stored, as customerOf needs the
  // city's name and code.
  const birthPlace = city('OpenAccount.birthPlace', form.birthCity?.city?.name, (birthCity) =>
    change({ birthCity }),
  );

  // The branch is stored whole: its name is shown in the field, and its code goes into the
  // request.
  const pickBranch = () => {
    Keyboard.dismiss();
    navigation.navigate('openAccountBranchesList', {
      onSelect: (docDeliveryBranch) => change({ docDeliveryBranch }),
    });
  };

  return (
    <>
      <KTVTextInput {...latin('nameEn', 'OpenAccount.nameEnglish')} next={surname} />
      <KTVTextInput
        {...latin('surnameEn', 'OpenAccount.surnameEnglish')}
        Ref={surname}
        onSubmitEditing={birthPlace.onPress}
      />
      <ChoiceField {...birthPlace} />
      <MaritalStatus {...fields} />
      <ChoiceField
        {...city('OpenAccount.birthCertificateArea', form.iDissueOffice?.city?.name, (iDissueOffice) =>
          change({ iDissueOffice }),
        )}
      />
      <DateParts
        label={t('OpenAccount.issuanceDate')}
        placeholders={{
          year: t('TransferScreen.year'),
          month: t('TransferScreen.month'),
          day: t('TransferScreen.day'),
        }}
        value={form}
        errors={errors}
        onChange={(part, digits) => change({ [part]: digits })}
      />
      <ChoiceField
        placeholder={t('OpenAccount.docDeliveryBranch')}
        value={form.docDeliveryBranch?.branchName}
        icon="bank-outline"
        onPress={pickBranch}
      />
    </>
  );
}

/**
 * No check asks for this choice, so it may stay unset. The label then stands alone, both on the
 * box and for a screen reader.
 */
function MaritalStatus({ form: { maritualStatus }, change }: Fields) {
  const { t } = useTranslation();
  const label = t('OpenAccount.maritualStatus');
  const value = maritualStatus && t(maritalStatuses[maritualStatus]);
  return (
    <Menu
      accessibilityLabel={value ? `${label}: ${value}` : label}
      items={(['S', 'M'] as const).map((key) => ({
        title: t(maritalStatuses[key]),
        onPress: () => change({ maritualStatus: key }),
      }))}
    >
      <ChoiceBox placeholder={label} value={value} icon="chevron-down" />
    </Menu>
  );
}

export function ResidentialInfo(fields: Fields) {
  const { digits, address, city } = useKinds(fields);
  const phone = useRef<FieldHandle>(null);
  const postalCode = useRef<FieldHandle>(null);
  const street = useRef<FieldHandle>(null);
  // The choice is flattened into one place with the city's code and a joined name: province 'Fars'
  // and city 'Shiraz' show as 'Fars/Shiraz'. Only the code is sent, so the joined name matters to
  // the display alone.
  const residence = city('OpenAccount.issueCityName', fields.form.residenceCity?.name, ({ name, city }) => {
    fields.change({ residenceCity: { code: city.code, name: `${name}/${city.name}` } });
    // The list page breaks the chain of refs between the inputs, so the focus is moved on by hand.
    postalCode.current?.focus();
  });
  return (
    <>
      <KTVTextInput {...digits('cityCode', 'OpenAccount.cityCode', 4)} next={phone} />
      <KTVTextInput
        {...digits('phone', 'OpenAccount.landLine', 8)}
        Ref={phone}
        onSubmitEditing={residence.onPress}
      />
      <ChoiceField {...residence} />
      <KTVTextInput {...digits('postalCode', 'OpenAccount.postalCode', 10)} Ref={postalCode} next={street} />
      <KTVTextInput {...address('address', 'OpenAccount.address')} Ref={street} />
    </>
  );
}

/**
 * The chain runs from area code to phone to address and ends there, since the address has no
 * `next`.
 */
export function WorkplaceInfo(fields: Fields) {
  const { digits, address } = useKinds(fields);
  const phone = useRef<FieldHandle>(null);
  const street = useRef<FieldHandle>(null);
  return (
    <>
      <KTVTextInput {...digits('workCityCode', 'OpenAccount.wCityCOde', 4)} next={phone} />
      <KTVTextInput {...digits('workPhone', 'OpenAccount.wLandline', 8)} Ref={phone} next={street} />
      <KTVTextInput {...address('workAddress', 'OpenAccount.wAddress')} Ref={street} />
    </>
  );
}
