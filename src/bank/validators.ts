const NAME = /[^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+"/;
const DOMAIN = /\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,}/i;
const EMAIL = new RegExp(`^(${NAME.source})@(${DOMAIN.source})$`, 'i');

export const validateEmail = (text: string) => EMAIL.test(text);

export const validateMobileNumber = (text?: string | null) => text?.length === 11 && text.startsWith('09');

export const isEnglish = (text: string) => /^[a-z ]*$/i.test(text);

/** Whether the text has Persian letters, and so reads from the right. */
export const isPersian = (text: string) => /[\u0620-\u064a\u066e-\u06d3]/.test(text);
