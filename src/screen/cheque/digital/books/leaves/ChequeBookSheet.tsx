/*
 * Loads one cheque book and shows its leaves in rows by group. The series and index come with the
 * navigation, the account's number from the store where the home page put it, and together they
 * form the key of the reading. Links lead on to the full list of leaves or to a single group.
 */
import { View } from 'react-native';
import { toPersian } from '@/bank/digits';
import { ChequeInfoItem } from '@/commons/chequeKit';
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { useLoad } from '@/state/useRead';
import { Step } from '../../../pieces/ChequePage';
import { BackButton, LoadFailed, Waiting } from '../../../pieces/Waiting';
import { getChequeSerieDetail } from '../../../reads';
import { TileRow } from '../ChequeBookBox';
import { TextLink } from '../TextLink';
import { LeafTile, NoLeaves } from './Leaves';
import { GROUPS, groupTitles, selectLeafGroups } from './leafGroups';

/** `title` is the book's series. */
type Props = PageProps<'chequeBookSheet', { title: string; index: number }>;

/** The leaves of one book of the chosen account, a row for each group. */
export default function ChequeBookSheet({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { title: serie = '', index } = route.params ?? {};
  const accountNumber = useAppSelector(({ digitalCheque }) => digitalCheque.currentAccountInfo?.number);
  // Without an account or a series there is no book to ask for, and the key stays undefined.
  const book = accountNumber && serie ? { accountNumber, serie, index } : undefined;
  const { answer, isLoading, failure, ask } = useLoad(getChequeSerieDetail, book);
  // The leaves come from the store, while the answer only decides whether they are drawn. Without
  // that condition, groups with nothing loaded yet would be announced as empty.
  const groups = useAppSelector(selectLeafGroups);
  const showAll = t('common.showAll');

  return (
    <FullScreenModal
      title={t('dashboard.cheque.chequeBook')}
      onClose={navigation.goBack}
      hasDrawer
      navigation={navigation}
    >
      <ChequeInfoItem
        title={toPersian(serie)}
        icon={<Picture name="DegitalChequeBookIcon" color={colors.orangeTheme} />}
        renderLeft={
          answer && <TextLink text={showAll} onPress={() => navigation.navigate('allChequeBooks')} />
        }
      />
      <Step footer={<BackButton />}>
        {!!failure && <LoadFailed text={failure} onRetry={ask} />}
        {answer &&
          GROUPS.map((type) => {
            // The title is also passed to the link, because "show all" occurs once for the book
            // and again for each filled group, and a screen reader could not tell them apart.
            const title = t(groupTitles[type]);
            // An empty group keeps its heading but gets no link, and a notice takes the place of
            // its row.
            const hasLeaves = groups[type].length > 0;
            const openGroup = () => navigation.navigate('digitalChequeBookStatus', { type });
            return (
              <View key={type} style={{ marginBottom: 10 }}>
                <ChequeInfoItem
                  title={title}
                  titleColor={colors.grayZambezi}
                  icon={<Picture name="chevron-down" size={18} color={colors.grayDarkIcon} />}
                  renderLeft={hasLeaves && <TextLink text={showAll} about={title} onPress={openGroup} />}
                />
                {hasLeaves ? (
                  <TileRow items={groups[type]} tile={(leaf) => <LeafTile leaf={leaf} />} />
                ) : (
                  <NoLeaves />
                )}
              </View>
            );
          })}
      </Step>
      <Waiting isOpen={isLoading} />
    </FullScreenModal>
  );
}
