import { Fragment } from 'react';
import type { ChakadPerson } from '@/api/answers/chakad';
import { ChequeInfoBox, type InfoItem } from '@/commons/chequeKit';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { Heading, type HeadingProps } from './Heading';

/** Without a title, the boxes stand under a heading of their page. */
type Props<Person> = Partial<HeadingProps> & {
  persons?: Person[] | null;
  /** In place of `title`, over more than one person. */
  pluralTitle?: string;
  /** Each person has a heading of their own. */
  headsEach?: boolean;
  typeLabel?: TextKey;
  moreRows?: (person: Person) => InfoItem[];
};

/** The holders, receivers or guarantors of a cheque, a box for each. Without any, not even the heading shows. */
export function PersonBoxes<Person extends ChakadPerson>({
  persons,
  title = '',
  pluralTitle = title,
  icon = 'RecipientsInfoIcon',
  onEdit,
  headsEach = false,
  typeLabel = 'common.typeOfPerson',
  moreRows,
}: Props<Person>) {
  const { t } = useTranslation();
  const types = useAppSelector(({ customerType }) => customerType.mappedCustomerTypes);

  return persons?.map((person, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a person may be listed twice, and the boxes keep their places
    <Fragment key={index}>
      {!!title && (headsEach || index === 0) && (
        <Heading title={persons.length > 1 ? pluralTitle : title} icon={icon} onEdit={onEdit} />
      )}
      <ChequeInfoBox
        items={[
          { key: t(typeLabel), value: types[person.idType]?.title },
          { key: t('common.nationalCode'), value: person.idCode },
          { key: t('common.fullName'), value: person.name },
          ...(moreRows?.(person) ?? []),
        ]}
      />
    </Fragment>
  ));
}
