import { downloadFrom } from './files.web';

/** A browser has no gallery: the image is downloaded. */
export const saveToGallery = async (address: string): Promise<void> => downloadFrom(address, 'receipt.jpg');
