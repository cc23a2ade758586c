/*
 * Draws the three fields for a person whose values and errors live in the caller. Typed text, the
 * chosen type and the name found by the inquiry all leave through the same onChange, and come back
 * as new values.
 */
import { View } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { mappedNameAndCodeMaxLength } from '@/domain/cheques/idCodes';
import { useAppSelector } from '@/state/hooks';
import { PersonTypeField } from './PersonTypeField';
import { useNameInquiry } from './useNameInquiry';
import type { PersonForm } from './usePersonForm';
import { usePersonLabels } from './usePersonLabels';

/** Type, identifier and name of one person. A full identifier brings the name from the bank. */
export function CreatePersonForm({ values, errors, onChange, onAsking }: PersonForm['fields']) {
  const { idType, idCode, name } = values;
  const { codeLabel, nameLabel } = usePersonLabels(idType);
  // A type missing from the table gives undefined: the code field then has no limit, and no
  // inquiry starts, since no length equals undefined.
  const maxLength = mappedNameAndCodeMaxLength[idType]?.maxLength;

  const sayyadId = useAppSelector(({ digitalCheque }) => digitalCheque.selectedChakadChequeSerial?.sayyadId);
  useNameInquiry({ idCode, idType, sayyadId }, maxLength, {
    name,
    // Also called with an empty string, when a name told for the previous identifier has to go.
    onName: (known) => onChange('name', known),
    onAsking,
  });

  return (
    <View style={{ width: '100%' }}>
      <PersonTypeField
        value={idType}
        errorText={errors.idType}
        onChange={(value) => onChange('idType', value)}
      />
      <View style={{ paddingTop: 8, gap: 16 }}>
        <InputWithFloatingLable
          placeholder={codeLabel}
          value={idCode}
          keyboardType="numeric"
          maxLength={maxLength}
          errorText={errors.idCode}
          onChangeText={(text) => onChange('idCode', digitsIn(text))}
        />
        <InputWithFloatingLable
          placeholder={nameLabel}
          value={name}
          errorText={errors.name}
          onChangeText={(text) => onChange('name', text)}
        />
      </View>
    </View>
  );
}
