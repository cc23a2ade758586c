import { settings } from './settings';

const style = `
  .phone-dialog { border: 0; border-radius: 16px; padding: 20px; width: min(320px, 90vw); box-sizing: border-box;
    font: 15px/1.6 system-ui, sans-serif; color: #222; box-shadow: 0 8px 40px #0005; }
  .phone-dialog::backdrop { background: #0008; }
  .phone-dialog p { margin: 0 0 12px; white-space: pre-line; }
  .phone-dialog button { display: block; width: 100%; margin-top: 8px; padding: 10px; border: 1px solid #ccc;
    border-radius: 8px; background: #f6f6f6; color: inherit; font: inherit;
    overflow-wrap: anywhere; cursor: pointer; }
`;

export const inDialogLanguage = (persian: string, english: string) =>
  document.documentElement.lang === 'en' ? english : persian;

/**
 * In the sandbox builds of the browser app, this dialog plays the parts of the phone that a browser lacks:
 * fingerprint sensor, card camera, other apps ... It stands outside the app, like the phone's own windows.
 * Gives the index of the chosen button, or -1 when the customer cancelled.
 */
export function askOnPhone(question: string, choices: string[]): Promise<number> {
  if (!settings.isSandbox) return Promise.resolve(-1);
  return new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.className = 'phone-dialog';
    dialog.dir = inDialogLanguage('rtl', 'ltr');
    const text = document.createElement('p');
    text.id = 'phone-dialog-question';
    text.textContent = question;
    dialog.setAttribute('aria-labelledby', text.id);
    const css = document.createElement('style');
    css.textContent = style;
    const buttons = [...choices, inDialogLanguage('انصراف', 'Cancel')].map((label, index) => {
      const button = document.createElement('button');
      button.textContent = label;
      button.onclick = () => dialog.close(String(index < choices.length ? index : -1));
      return button;
    });
    dialog.append(css, text, ...buttons);
    // The app's own windows behind it must neither take the focus back nor close with it.
    const shield = (event: Event) => {
      event.stopPropagation();
      if ((event as KeyboardEvent).key === 'Escape') dialog.close();
    };
    dialog.oncancel = (event) => event.preventDefault();
    for (const event of ['focus', 'keyup']) window.addEventListener(event, shield, true);
    dialog.onclose = () => {
      for (const event of ['focus', 'keyup']) window.removeEventListener(event, shield, true);
      dialog.remove();
      resolve(Number(dialog.returnValue || -1));
    };
    document.body.append(dialog);
    dialog.showModal();
  });
}
