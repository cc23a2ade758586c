/*
 * Adds a choice of reason to the shared letter page and turns both into a blocking operation. The
 * reason is held by the page, while the field loads the list of reasons and shows it in a sheet.
 * Until one is chosen there is no operation, which keeps the letter page's button disabled.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { BlockReason } from '@/api/answers/chakad';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { ScrollableBottemSheet } from '@/commons/components/ScrollableBottemSheet';
import { Picture } from '@/commons/ui/Picture';
import { Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useLoad } from '@/state/useRead';
import { setBlockCheque } from '../../operations';
import { chakadBlockReasons } from '../../reads';
import { LetterPage } from './LetterPage';

/** Blocks the chosen leaf, for one of the central system's reasons. */
export default function ChequeBlocking() {
  const [reason, setReason] = useState<BlockReason>();
  return (
    <LetterPage
      title="dashboard.cheque.management.blockageCheque"
      notice="dashboard.cheque.management.recipientBlockageDescription"
      button="dashboard.cheque.management.blockage"
      operation={
        reason && ((letter, sayadId) => setBlockCheque({ reasonCode2: reason.key, ...letter, sayadId }))
      }
    >
      <ReasonField value={reason} onChange={setReason} />
    </LetterPage>
  );
}

/**
 * The reasons are loaded through useLoad, and a small spinner stands in the field meanwhile. The
 * sheet's entries are the reasons with their key copied into code, and the chosen one goes up to
 * the page whole, so its key can be sent and its value shown.
 */
function ReasonField({ value, onChange }: { value?: BlockReason; onChange: (reason: BlockReason) => void }) {
  const { t, isRtl } = useTranslation();
  const { answer: reasons, isLoading, ask } = useLoad(chakadBlockReasons, 'all');
  const [isOpen, setOpen] = useState(false);

  /** After a failed load, a press asks again. */
  async function open() {
    // Puts away a keyboard left open by the letter number, which would otherwise stay up with the
    // sheet.
    Keyboard.dismiss();
    // Reasons already loaded open the sheet at once. Otherwise it opens only if asking brings an
    // answer, so a failed load leaves it closed.
    if (reasons || (await ask())) setOpen(true);
  }

  return (
    <>
      <InputWithFloatingLable
        placeholder={t('dashboard.cheque.management.blockageReson')}
        value={value?.value}
        alignment={isRtl ? 'right' : 'left'}
        prefix={isLoading && <Spinner size="small" />}
        onPress={open}
      />
      <ScrollableBottemSheet
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        onSelect={(reason) => {
          onChange(reason);
          setOpen(false);
        }}
        height={400}
        title={t('dashboard.cheque.management.selectBlockageReason')}
        icon={<Picture name="ChequeBlockageIcon" color={colors.orangeTheme} />}
        list={reasons?.map((reason) => ({ ...reason, code: reason.key }))}
        back
      />
    </>
  );
}
