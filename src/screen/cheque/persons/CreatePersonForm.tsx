import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { InputWithFloatingLable } from '../../../commons/components/InputWithFloatingLable';
import { mappedNameAndCodeMaxLength, readIdCode } from '../../../domain/cheques/idCodes';
import { useTranslation } from '../../../i18n';
import { useAppSelector } from '../../../state/hooks';
import { SelectPersonTypeSheet } from './SelectPersonTypeSheet';
import { useNameInquiry } from './useNameInquiry';
import type { PersonForm } from './usePersonForm';
import { usePersonLabels } from './usePersonLabels';

/** Type, identifier and name of one person. A full identifier brings the name from the bank. */
export function CreatePersonForm({ values, errors, onChange }: PersonForm['fields']) {
  const { t, isRtl } = useTranslation();
  const [isChoosing, setChoosing] = useState(false);
  const { idType, idCode, name } = values;
  const { typeTitle, codeLabel, nameLabel } = usePersonLabels(idType);
  const maxLength = mappedNameAndCodeMaxLength[idType]?.maxLength;

  const sayyadId = useAppSelector(({ digitalCheque }) => digitalCheque.selectedChakadChequeSerial?.sayyadId);
  useNameInquiry({ idCode, idType, sayyadId }, maxLength, (known) => onChange('name', known));

  return (
    <View style={{ width: '100%', paddingTop: 8, gap: 16 }}>
      <InputWithFloatingLable
        placeholder={t('dashboard.cheque.personType')}
        value={typeTitle}
        alignment={isRtl ? 'right' : 'left'}
        errorText={errors.idType}
        onPress={() => {
          Keyboard.dismiss();
          setChoosing(true);
        }}
      />
      <InputWithFloatingLable
        placeholder={codeLabel}
        value={idCode}
        keyboardType="numeric"
        errorText={errors.idCode}
        onChangeText={(text) => onChange('idCode', readIdCode(text, idCode, maxLength))}
      />
      <InputWithFloatingLable
        placeholder={nameLabel}
        value={name}
        errorText={errors.name}
        onChangeText={(text) => onChange('name', text)}
      />
      <SelectPersonTypeSheet
        isOpen={isChoosing}
        onClose={() => setChoosing(false)}
        onSelect={(value) => {
          onChange('idType', value);
          setChoosing(false);
        }}
      />
    </View>
  );
}
