/*
 * Takes the number and name of one destination and saves them for a person, as a new entry or as a
 * change. The kind picks the rules for length and faults from bookKinds, and for an account the
 * two boxes switch between plain and loan rules. Confirming sends everything through
 * addOrEditDestination, wrapped in useSaving.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { Row } from '@/commons/ui/Row';
import {
  DestinationForm,
  type EditorParams,
  useDestinationFields,
} from '@/domain/people/book/DestinationForm';
import type { Kind } from '@/domain/people/book/kinds';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { entriesOf, findNumberFault, rulesOf } from './bookKinds';
import { addOrEditDestination } from './peopleBookActions';
import { selectSelectedPeople } from './peopleInformationSlice';
import { useSaving } from './useBookChange';

type Props = PageProps<'addPeopleBankItem', EditorParams<Kind> & { id: number; peopleId: number }>;

/** Adds a destination to the selected person, or changes one. */
export default function AddPeopleBankItem({ route: { params = {} } }: Props) {
  // Without params the page stands for a new account.
  const { type: kind = 'account', isAdd = true, id, peopleId = 0, defaultNumber } = params;
  const { t } = useTranslation();
  const person = useAppSelector(selectSelectedPeople);
  const fields = useDestinationFields(params);
  const { number, name } = fields;
  const [isLoan, setLoan] = useState(params.isLoan ?? false);
  // Both boxes call this and show opposite states, so one of the two is checked at a time, and
  // pressing the checked one switches as well.
  const flip = () => setLoan(!isLoan);
  // The id decides between adding and changing: undefined makes the action send a new entry under
  // peopleId. isAdd only decides whether saved numbers are compared.
  const { confirm, isSending, dialog } = useSaving(() =>
    addOrEditDestination(kind, { peopleId, id, number, name, isLoan }),
  );

  return (
    <DestinationForm
      kind={kind}
      fields={fields}
      maxDigits={rulesOf(kind, isLoan).maxDigits}
      findFault={() =>
        findNumberFault({
          kind,
          number,
          isLoan,
          former: defaultNumber,
          saved: isAdd ? entriesOf(person, kind) : [],
        })
      }
      onSave={confirm}
      isBusy={isSending}
      choice={
        kind === 'account' && (
          <Row style={styles.choice}>
            <KTVCheckBox text={t('PeopleInfo.centralizedAccount')} isChecked={!isLoan} toggle={flip} />
            <KTVCheckBox text={t('PeopleInfo.InstallmentAccount')} isChecked={isLoan} toggle={flip} />
          </Row>
        )
      }
    >
      {dialog}
    </DestinationForm>
  );
}

const styles = StyleSheet.create({
  choice: { justifyContent: 'space-evenly', paddingVertical: 4 },
});
