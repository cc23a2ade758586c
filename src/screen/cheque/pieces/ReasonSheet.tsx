import { ScrollableBottemSheet } from '@/commons/components/ScrollableBottemSheet';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { loadReasons, useReasons } from '@/domain/reasons/useReasons';
import { useTranslation } from '@/i18n';
import { SCREEN } from '@/platform/screen';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** The sheet stays open until its owner closes it. */
  onSelect: (reason: Reason) => void;
};

/** What a cheque is for. It loads the bank's list as its page opens, unless that is there. */
export function ReasonSheet({ isOpen, onClose, onSelect }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { reasons } = useReasons(isOpen);
  const isMissing = useAppSelector(({ transferMoney }) => transferMoney.reasonCodesList.length === 0);

  useOnOpen(() => isMissing && dispatch(loadReasons()));

  return (
    <ScrollableBottemSheet
      isOpen={isOpen}
      onClose={onClose}
      onSelect={onSelect}
      height={SCREEN.height / 2}
      title={t('dashboard.cheque.for')}
      icon={<Picture name="ReasonIcon" color={colors.orangeTheme} />}
      list={reasons}
      back
    />
  );
}
