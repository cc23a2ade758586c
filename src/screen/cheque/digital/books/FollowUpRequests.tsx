/*
 * Lists the cheque book requests of the account chosen in the digital cheque state. The page asks
 * for them through `useLoad`, covers itself with a waiting sign meanwhile, and on a failure shows
 * its text with a way to ask again. Each request becomes a heading with its medium and date, and a
 * box with its size, status and code.
 */
import type { ChequeBookRequestItem } from '@/api/answers/chakad';
import { toPersian } from '@/bank/digits';
import { ChequeInfoBox, ChequeInfoItem } from '@/commons/chequeKit';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { useLoad } from '@/state/useRead';
import { normalizeDueDate } from '../../chakadFormHelpers';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { BackButton, LoadFailed, Waiting } from '../../pieces/Waiting';
import { setFollowUpCheckBookRequest } from '../../reads';

/**
 * Keyed by the bank's letter for the medium. `as const` keeps the words and icons as literal
 * types, which lets the compiler check them as translation keys and picture names.
 */
const media = {
  D: { word: 'dashboard.cheque.digital', icon: 'DegitalChequeBookIcon' },
  P: { word: 'dashboard.cheque.paper', icon: 'DashboardChequeIcon' },
} as const;

/** What has become of the chosen account's requests for books, paper and digital. */
export default function FollowUpRequests() {
  const { t } = useTranslation();
  // Undefined while no account is chosen.
  const accountNumber = useAppSelector(({ digitalCheque }) => digitalCheque.currentAccountInfo?.number);
  // `ask` is also what the retry button runs, so a second try goes the same way as the first.
  const { answer, isLoading, failure, ask } = useLoad(setFollowUpCheckBookRequest, accountNumber);

  return (
    <ChequePage title={t('common.pageTitles.requests')}>
      <Step footer={<BackButton />}>
        {!!failure && <LoadFailed text={failure} onRetry={ask} />}
        {answer?.map((request, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a request may lack its code, and the list keeps its order
          <RequestItem key={place} {...request} />
        ))}
      </Step>
      <Waiting isOpen={isLoading} />
    </ChequePage>
  );
}

/**
 * Of the request's time only the day is shown: "140502030915" becomes 1405/02/03, in Persian
 * digits.
 */
function RequestItem({
  requestCode,
  chequeMedia,
  requestTime,
  pageCount,
  statusDescription,
}: ChequeBookRequestItem) {
  const { t } = useTranslation();
  // A medium other than D or P isn't an error: the request then has the plain title "cheque book"
  // without an addition, and the general icon.
  const medium = chequeMedia in media ? media[chequeMedia] : undefined;
  const book = t('dashboard.cheque.chequeBook');
  return (
    <>
      <ChequeInfoItem
        title={medium ? `${book} ${t(medium.word)}` : book}
        icon={<Picture name={medium?.icon ?? 'ChequebookIcon'} color={colors.orangeTheme} />}
        option={toPersian(normalizeDueDate(requestTime))}
        optionColor={colors.grayZambezi}
      />
      <ChequeInfoBox
        items={[
          {
            key: t('dashboard.cheque.chequeBookType'),
            value: t('dashboard.cheque.pageCount', { pageCount }),
          },
          { key: t('dashboard.cheque.status'), value: statusDescription },
          { key: t('dashboard.cheque.requestId'), value: requestCode },
        ]}
      />
    </>
  );
}
