/*
 * Joins a picked field to the sheet of person types, turning the stored code into a title for
 * display.
 */
import { useTranslation } from '@/i18n';
import { PickedField } from '../pieces/PickedField';
import { SelectPersonTypeSheet } from './SelectPersonTypeSheet';
import { usePersonLabels } from './usePersonLabels';

type Props = { value: string; onChange: (idType: string) => void; errorText?: string };

/** The value is the code of a kind of person; the field shows its title. */
export function PersonTypeField({ value, onChange, errorText }: Props) {
  const { t } = useTranslation();
  // An unknown or empty code gives an empty title, so the field looks unfilled.
  const { typeTitle } = usePersonLabels(value);
  return (
    <PickedField
      label={t('dashboard.cheque.personType')}
      value={typeTitle}
      errorText={errorText}
      sheet={(isOpen, close) => (
        <SelectPersonTypeSheet
          isOpen={isOpen}
          onClose={close}
          onSelect={(idType) => {
            onChange(idType);
            // The sheet doesn't close itself after a choice.
            close();
          }}
        />
      )}
    />
  );
}
