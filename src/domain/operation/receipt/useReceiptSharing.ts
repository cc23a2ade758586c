import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { captureView } from '@/platform/captureView';
import { saveToGallery } from '@/platform/gallery';
import { os } from '@/platform/os';
import { askPermissions } from '@/platform/permissions';
import { shareFile } from '@/platform/share';
import { shareTextMessage } from '../shareUtils';

/** For so long after a share no other can start: the phone's sheet is still on its way out. */
const SHARE_PAUSE = 500;

type SaveOutcome = 'saved' | 'denied' | 'failed';

/** Saves and shares the view that is given `paper`. Nothing here fails: each page tells the outcome its own way. */
export function useReceiptSharing(fileName = 'OlvanaBankReciept') {
  const paper = useRef<ComponentRef<typeof View>>(null);
  const [isShareReady, setShareReady] = useState(true);
  /** What a second press sees before the page is drawn again. */
  const isSharing = useRef(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const hold = (isHeld: boolean) => {
    isSharing.current = isHeld;
    setShareReady(!isHeld);
  };

  async function inTurn(share: () => Promise<boolean>) {
    if (isSharing.current) return false;
    hold(true);
    const isShared = await share().catch(() => false);
    pause.current = setTimeout(hold, SHARE_PAUSE, false);
    return isShared;
  }

  async function save(): Promise<SaveOutcome> {
    if (!(await askPermissions(['gallery']))) return 'denied';
    try {
      await saveToGallery(await captureView(paper, fileName));
      return 'saved';
    } catch {
      return 'failed';
    }
  }

  const shareText = (message: string) => inTurn(() => shareTextMessage(message).then(() => true));

  async function shareImage({ asksForGallery = false, name = fileName } = {}) {
    const sendPicture = async () => shareFile(await captureView(paper, name));
    if (os === 'ios') {
      // Its dialog tells the outcome itself, and lets no second one in.
      if (!isSharing.current) await sendPicture().catch(() => {});
      return false;
    }
    return inTurn(async () => {
      if (asksForGallery && !(await askPermissions(['gallery']))) return false;
      await sendPicture();
      return true;
    });
  }

  return { paper, isShareReady, save, shareText, shareImage };
}
