/*
 * Lists a cheque's receivers as disabled cards, numbered in the order they come.
 */
import { View } from 'react-native';
import { toFaDigit } from '../../../bank/digits';
import { KTVOwnerCard } from '../../../domain/cheques/KTVOwnerCard';
import { type TextKey, useTranslation } from '../../../i18n';

/**
 * All three keys must be there, but their values may be undefined. The cards turn those into empty
 * text, since `String(undefined)` would show as a word.
 */
export type Owner = Record<'customerType' | 'idCode' | 'name', string | number | undefined>;

/** Only so many receivers have a title in words. */
const TITLED = 10;

/** The receivers of a Sayad cheque, to be read only. */
export function OwnerCards({ owners }: { owners: Owner[] }) {
  const { t } = useTranslation();
  return (
    <View style={{ marginTop: 20, gap: 8 }}>
      {owners.map(({ customerType, idCode, name }, place) => {
        // Places count from 0 and titles from 1: place 0 takes `owner1`, place 9 takes `owner10`,
        // and place 10 shows the number 11 in Persian digits. The title is also the React key, so
        // no two may be alike.
        const title = place < TITLED ? t(`ChequeScreen.owner${place + 1}` as TextKey) : toFaDigit(place + 1);
        return (
          <KTVOwnerCard
            key={title}
            disable
            title={title}
            customerTypePlaceholder={String(customerType ?? '')}
            input1={String(idCode ?? '')}
            input2={String(name ?? '')}
          />
        );
      })}
    </View>
  );
}
