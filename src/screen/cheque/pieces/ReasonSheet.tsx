import { useEffect } from 'react';
import { ScrollableBottemSheet } from '@/commons/components/ScrollableBottemSheet';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { loadReasons, MissingReasons } from '@/domain/reasons/MissingReasons';
import { useTranslation } from '@/i18n';
import { SCREEN } from '@/platform/screen';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** The sheet stays open until its owner closes it. */
  onSelect: (reason: Reason) => void;
};

/** What a cheque is for. A list that is still missing is asked for when the sheet opens. */
export function ReasonSheet({ isOpen, onClose, onSelect }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const reasons = useAppSelector(({ transferMoney }) => transferMoney.reasonCodesList);
  const isMissing = isOpen && reasons.length === 0;

  useEffect(() => {
    if (isMissing) dispatch(loadReasons());
  }, [isMissing, dispatch]);

  return (
    <ScrollableBottemSheet
      isOpen={isOpen}
      onClose={onClose}
      onSelect={onSelect}
      height={SCREEN.height / 2}
      title={t('dashboard.cheque.for')}
      icon={<Picture name="ReasonIcon" color={colors.orangeTheme} />}
      list={reasons}
      empty={<MissingReasons />}
      back
    />
  );
}
