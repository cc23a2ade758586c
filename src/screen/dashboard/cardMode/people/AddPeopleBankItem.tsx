import {
  DestinationForm,
  type EditorParams,
  useDestinationFields,
} from '@/domain/people/book/DestinationForm';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { editOrAddDesPeople, selectSelectedPeople } from './dashboardPeopleSlice';
import {
  appendItem,
  type CounterKind,
  findNumberFault,
  isInLoanRange,
  removeItemFormPeopleDes,
  TAG_DIGITS,
} from './dashboardPeopleUtils';

type Props = PageProps<'dashboardAddPeopleBankItem', EditorParams<CounterKind>>;

/** Adds a card or toll tag to the selected person, or changes one. */
export default function AddPeopleBankItem({ navigation, route: { params = {} } }: Props) {
  const { type = 'card', isAdd = true, defaultNumber = '', defaultName = '', isLoan } = params;
  const dispatch = useAppDispatch();
  const person = useAppSelector(selectSelectedPeople);
  const fields = useDestinationFields(params);
  const { number, name } = fields;

  function save() {
    // The page takes presses while it slides away.
    if (!person || !navigation.isFocused()) return;
    const former = { number: defaultNumber, name: defaultName, isLoan };
    // An edited card stays in its list, whatever its new number.
    const saved = isAdd
      ? appendItem(person, type, { number, name, isLoan: isInLoanRange(number) })
      : appendItem(removeItemFormPeopleDes(person, type, former), type, { number, name, isLoan });
    dispatch(editOrAddDesPeople(saved));
    navigation.goBack();
  }

  return (
    <DestinationForm
      kind={type}
      fields={fields}
      maxDigits={type === 'card' ? 19 : TAG_DIGITS}
      findFault={() => findNumberFault(type, number, isLoan)}
      onSave={save}
    />
  );
}
