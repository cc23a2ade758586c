import { type ReactNode, useEffect, useState } from 'react';
import { convertNumberToEnglish } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { useAppDispatch } from '@/state/hooks';
import { commonActions } from '@/state/slices/common';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { colors } from '../ui/theme';

type Props = {
  text: string;
  /** What is copied, as the toast names it. */
  title: string;
  /** Of the copy icon. */
  color?: string;
  children?: ReactNode;
};

/** Copies its text when pressed, with ASCII digits. */
export function CopyToClipboardText({ text, title, color = colors.extraLight, children }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [copied, setCopied] = useState(false);

  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(setCopied, 3000, false);
    return () => clearTimeout(timer);
  }, [copied]);

  const copy = async () => {
    // Not `disabled`: the keyboard would lose its place, and the press would go to the card beneath.
    if (copied) return;
    try {
      await copyText(convertNumberToEnglish(text));
    } catch {
      return;
    }
    setCopied(true);
    const message = t('common.textCopiedToClipboard', { field: title });
    dispatch(commonActions.setShowToast({ showToast: true, duration: 1500, message }));
  };

  return (
    <Pressable onPress={copy} style={{ flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 }}>
      {children}
      <Picture name={copied ? 'check' : 'content-copy'} size={16} color={copied ? colors.green : color} />
    </Pressable>
  );
}
