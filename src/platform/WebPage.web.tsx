import { inDialogLanguage } from './phoneDialog';
import type { WebPageProps } from './WebPage';
import { isSafePage } from './webAddress';

const style = { border: 0, width: '100%', height: '100%', flex: 1 };

export const WebPage = ({ address = '', html, usesMedia, onLoaded }: WebPageProps) => (
  <iframe
    title={inDialogLanguage('صفحه وب', 'Web page')}
    src={html === undefined && isSafePage(address) ? address : undefined}
    srcDoc={html}
    // The sandbox bank's pages share the app's address: of the same origin, their scripts could reach into the app.
    sandbox={html === undefined ? 'allow-scripts allow-forms allow-popups' : ''}
    allow={usesMedia ? 'camera; microphone; autoplay; fullscreen' : undefined}
    onLoad={onLoaded}
    style={style}
  />
);
