import { copyText } from './clipboard';
import { saveToGallery } from './gallery';
import { inDialogLanguage } from './phoneDialog';
import { toastService } from './toastService';

/** Closing the sheet without sharing is no failure. */
async function openSheet(content: ShareData) {
  try {
    await navigator.share(content);
  } catch (failure) {
    if ((failure as Error).name !== 'AbortError') throw failure;
  }
}

/** Copies the text where the browser has no share sheet. */
export async function shareText(text: string): Promise<void> {
  if ('share' in navigator) return openSheet({ text });
  await copyText(text);
  toastService.show(inDialogLanguage('متن کپی شد', 'The text was copied'), 2000, 'success', 'tick');
}

/** Downloads the image where the browser can't share files. */
export async function shareFile(address: string): Promise<void> {
  const content = await (await fetch(address)).blob();
  const files = [new File([content], 'receipt.jpg', { type: content.type })];
  if (navigator.canShare?.({ files })) await openSheet({ files });
  else await saveToGallery(address);
}
