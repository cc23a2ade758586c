import { WebView } from 'react-native-webview';
import { isSafePage, originOf } from './webAddress';

export type WebPageProps = {
  /** Only safe pages are shown; anything else leaves the view empty. */
  address?: string;
  /** A document of the app's own, in place of an address. Its links lead nowhere. */
  html?: string;
  /** Keeps the customer on the page's own site. */
  staysOnSite?: boolean;
  /** The page may use camera and microphone, and play what it likes. */
  usesMedia?: boolean;
  /** The page has loaded, or couldn't. */
  onLoaded?: () => void;
};

export function WebPage({ address = '', html, staysOnSite, usesMedia = false, onLoaded }: WebPageProps) {
  const mayOpen = (url: string) =>
    html === undefined
      ? isSafePage(url) && (!staysOnSite || originOf(url) === originOf(address))
      : url === 'about:blank';
  return (
    <WebView
      source={html === undefined ? { uri: mayOpen(address) ? address : 'about:blank' } : { html }}
      // What isn't listed here would be handed to the phone unasked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayOpen(url)}
      onLoadEnd={onLoaded}
      mixedContentMode="never"
      allowFileAccess={false}
      scalesPageToFit={false}
      forceDarkOn={false}
      // A window that a page opens takes the page's place. Android would open it where nobody sees it.
      setSupportMultipleWindows={false}
      javaScriptCanOpenWindowsAutomatically={usesMedia}
      mediaPlaybackRequiresUserAction={!usesMedia}
      mediaCapturePermissionGrantType={usesMedia ? 'grantIfSameHostElsePrompt' : 'deny'}
      allowsInlineMediaPlayback={usesMedia}
      allowsFullscreenVideo={usesMedia}
      allowsPictureInPictureMediaPlayback={usesMedia}
      allowsProtectedMedia={usesMedia}
      androidLayerType={usesMedia ? 'hardware' : 'none'}
    />
  );
}
