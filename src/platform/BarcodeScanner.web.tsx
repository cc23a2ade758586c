/*
 * Stands in for the camera with a form of one field, whose text goes to `onRead` on submit; an
 * empty field is ignored.
 */
import type { BarcodeScannerProps } from './BarcodeScanner';
import { inDialogLanguage } from './phoneDialog';

/** Without a camera the code's text is typed, and Enter reads it. */
export const BarcodeScanner = ({ onRead }: BarcodeScannerProps) => (
  <form
    onSubmit={(event) => {
      // Otherwise the browser would send the form and load the page anew, ending the running app.
      event.preventDefault();
      // The name must match the input's: for a missing field `get` gives null, which would be read
      // as the text "null".
      const text = String(new FormData(event.currentTarget).get('code'));
      if (text) onRead(text);
    }}
    style={{ position: 'absolute', inset: 0, display: 'grid', placeItems: 'center', background: '#333' }}
  >
    <input
      name="code"
      dir="ltr"
      aria-label={inDialogLanguage('متن بارکد', "The code's text")}
      placeholder={inDialogLanguage('متن بارکد', "The code's text")}
      style={{ width: '70%', padding: 10, fontSize: 16, textAlign: 'center' }}
    />
  </form>
);
