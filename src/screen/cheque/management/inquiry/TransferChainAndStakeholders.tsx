/*
 * Inquires the chain of people through whose hands a cheque went, and shows them in groups by
 * role. The request needs an id, kept by the inquiry, and a cheque type, kept here; QuestionStep
 * collects both and stays closed to sending until they are there. Going back from an answer clears
 * a chosen type but keeps one that came with a handed-over cheque.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { chequeTypeList } from '../../chakadServiceLists';
import { Heading, type HeadingProps } from '../../pieces/Heading';
import { PersonBoxes } from '../../pieces/PersonBoxes';
import { PickedField } from '../../pieces/PickedField';
import { useInquiry } from '../../pieces/useInquiry';
import { chakadTransfersChainInquiry, type HandOver } from '../../reads';
import { AnswerStep } from '../AnswerStep';
import { QuestionStep } from '../QuestionStep';

/**
 * Keyed by the bank's `roleType`. A role outside this table gets no icon, but its heading and
 * persons still show.
 */
const roleIcons: Record<number, HeadingProps['icon']> = {
  1: 'RecipientsInfoIcon',
  2: 'PeopleInfoIcon',
  3: 'TransferRecieverIcon',
};

/** Whose hands a cheque has passed through, by their role. */
export function TransferChainAndStakeholders({ sayadId, chequeType: handedType = '' }: Partial<HandOver>) {
  const { t } = useTranslation();
  // Takes the handed-over type as its first value only. A later change of the prop wouldn't reach
  // it; InquiryService gives the component a new key for another cheque id.
  const [chequeType, setChequeType] = useState(handedType);
  // Remembers that going back has cleared the type. The id may be empty then as well, so without
  // this mark the missing type would look like an untouched form.
  const [wasEmptied, setEmptied] = useState(false);
  // The request is built from the id and the type of the current render, so a newly picked type
  // goes into the next inquiry.
  const inquiry = useInquiry(chakadTransfersChainInquiry, (sayyadId) => ({ sayyadId, chequeType }), sayadId);
  const label = t('dashboard.cheque.inquiryResultKeys.chequeType');
  // Spares an untouched form the error. At first the type and the id are both '' and nothing
  // shows; once an id is there, or after going back from an answer, the missing type is named
  // until one is picked.
  const lacksType = !chequeType && (wasEmptied || inquiry.sayyadId !== '');

  function goBack() {
    // A handed-over cheque keeps its type, because it belongs to that cheque and wasn't chosen on
    // this form.
    if (!inquiry.isHandedOver) {
      setChequeType('');
      setEmptied(true);
    }
    // Comes last, so that the type is dealt with on the way back to the question.
    inquiry.back();
  }

  // The chain may be missing, and then just the way back is shown. Groups stay in the bank's
  // order.
  if (inquiry.answer)
    return (
      <AnswerStep onReturn={goBack}>
        {inquiry.answer.chain?.map(({ roleType, roleTypeDescription, customers }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a role may come twice, and the groups keep their places
          <Fragment key={index}>
            <Heading title={roleTypeDescription} icon={roleIcons[roleType]} />
            <PersonBoxes persons={customers} />
          </Fragment>
        ))}
      </AnswerStep>
    );

  // The type is compared as text, through `String`, because the list's codes are strings: a
  // handed-over 3 still finds '3'. An unknown code leaves the field blank.
  return (
    <QuestionStep
      inquiry={inquiry}
      notice={t('dashboard.cheque.inquiryServiceMenu.transferChainAndStakeholdersMessage')}
      isReady={Boolean(inquiry.sayyadId && chequeType)}
    >
      <PickedField
        label={label}
        value={chequeTypeList.find(({ code }) => code === String(chequeType))?.name ?? ''}
        errorText={lacksType ? t('validations.isRequired', { field: label }) : ''}
        sheet={(isOpen, close) => (
          <SelectChequeTypeSheet
            isOpen={isOpen}
            onClose={close}
            onSelect={({ code }) => {
              // Storing the code also ends the error, since `lacksType` needs an empty type. The
              // sheet doesn't close by itself on a choice, hence the call that follows.
              setChequeType(code);
              close();
            }}
          />
        )}
      />
    </QuestionStep>
  );
}

type SheetProps = {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Gives the whole entry of the list, of which the caller keeps the code.
   */
  onSelect: (type: (typeof chequeTypeList)[number]) => void;
};

// The types have Persian names only, so the rows run from the right in both languages.
const SelectChequeTypeSheet = ({ isOpen, onClose, onSelect }: SheetProps) => (
  <SheetModalNew isOpen={isOpen} onClose={onClose}>
    <View style={{ width: '100%', padding: 8 }}>
      {chequeTypeList.map((type) => (
        <Pressable
          key={type.code}
          accessibilityLabel={type.name}
          onPress={() => onSelect(type)}
          style={{ padding: 14, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}
        >
          <Picture name="chevron-left" size={20} color={colors.grayDarkIcon} />
          <Text style={{ textAlign: 'right' }}>{type.name}</Text>
        </Pressable>
      ))}
    </View>
  </SheetModalNew>
);
