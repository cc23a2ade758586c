/*
 * Builds the list of entries for an account or a card, adds sharing at the end, and draws them in
 * a sheet. Entries that lead to a page close the sheet and then navigate with the record's id;
 * sharing leaves the sheet open and hands a text to the phone. The caller holds the open state,
 * and the sheet only asks for a change through onClose.
 */
import { StyleSheet } from 'react-native';
import type { Account } from '@/api/answers/accounts';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { ownersOf } from '@/domain/records/lists/summaryParts';
import type { AccountDto, CardModel } from '@/domain/records/records';
import { resourcesI18n, type TextKey, useTranslation } from '@/i18n';
import { shareText } from '@/platform/share';
import type { AppNavigation } from '@/state/navigation';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  type: 'account' | 'card';
  info?: AccountDto | CardModel;
  navigation: AppNavigation;
  /** The account's PIN is asked for every operation. */
  accountWithoutPassword: boolean;
};

/**
 * The text is also the key of the drawn row, so no two entries of one sheet may have the same one.
 */
type Entry = [text: TextKey, icon: PictureName, open: () => void];

/** The sheet with what can be done to an account or a card itself. */
export function AccountCardSetting(props: Props) {
  const { isOpen, onClose, type, info, navigation, accountWithoutPassword } = props;
  const { t } = useTranslation();
  // Without a record nothing is drawn, even if isOpen is true. The hook stands above this line
  // because hooks must run in the same order at each render.
  if (!info) return null;
  const { id } = info;

  const accountPassword: Entry = [
    'dashboard.account.accountPasswordChange',
    'StaticPassIcon',
    () => navigation.navigate('changeAccPassword', { accountId: id }),
  ];
  // Both lists are made at each render, but only the one of the given type is shown; nothing in
  // them runs before a press.
  const pages: Record<Props['type'], Entry[]> = {
    account: [
      [
        'dashboard.account.accountInformation',
        'AccountIcon',
        () => navigation.navigate('accountInfo', { accountId: id }),
      ],
      ...(accountWithoutPassword ? [accountPassword] : []),
      ['dashboard.account.accountNameChange', 'EditIcon', () => navigation.navigate('changeAccName', { id })],
    ],
    card: [
      [
        'dashboard.card.cardInformation',
        'AccountIcon',
        () => navigation.navigate('cardInfo', { cardId: id }),
      ],
      ['dashboard.card.cardNameChange', 'EditIcon', () => navigation.navigate('changeCardName', { id })],
    ],
  };
  // The sheet stays while the phone's own one is open; closing that without sharing is no failure.
  const share: Entry = [
    'common.share',
    'ShareIcon',
    () => shareText(shareMessage(type, info)).catch(() => {}),
  ];

  return (
    <SheetModalNew isOpen={isOpen} onClose={onClose}>
      {[...pages[type], share].map((entry) => {
        const [text, icon, open] = entry;
        const press = () => {
          // Compares the very array, not its text: the list must hold `share` itself and no copy,
          // or the sheet would close on sharing too.
          if (entry !== share) onClose();
          open();
        };
        return (
          <Pressable key={text} onPress={press}>
            <Row style={styles.entry}>
              <Picture name={icon} color={colors.grayDarkIcon} />
              <Text>{t(text)}</Text>
            </Row>
          </Pressable>
        );
      })}
    </SheetModalNew>
  );
}

/**
 * The part of an account or card that the message uses. Lines without a value are dropped: a card
 * with a number alone gives two lines, the number and the bank's name. A filled `owner` goes
 * before the list of owners.
 */
type Shared = { number: string; iban?: string; owner?: string; owners?: Account['owners'] };

/** In Persian whatever the app's language, as it is for others to read. */
const shareMessage = (type: Props['type'], { number, iban, owner, owners }: Shared) =>
  [
    `${type === 'card' ? 'شماره کارت' : 'شماره حساب'} : ${number ?? ''}`,
    iban && `شبا : ${iban}`,
    (owner || ownersOf({ owners })) && `به نام : ${owner || ownersOf({ owners })} `,
    resourcesI18n.t('common.olvanaBank'),
  ]
    .filter(Boolean)
    .join('\n');

const styles = StyleSheet.create({ entry: { minHeight: 52, paddingHorizontal: 20, gap: 14 } });
