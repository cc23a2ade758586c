import { isTextKey, resourcesI18n, type TextKey } from '@/i18n';
import { onceInFront } from '@/platform/inFront';
import { plainStorage } from '@/storage';

/** What is said of an operation in its page's place. Anybody may read it by then, so it names no details. */
export type Telling = {
  /** Told when no answer comes. It names the place that shows whether the bank has done it, if there is one. */
  unknownText: TextKey;
  acceptedText?: TextKey;
  refusedText?: TextKey;
};

type End = 'unknown' | 'accepted' | 'refused';

/** Under this name the phone keeps how it has ended, and what to say of that, for a start after the app was ended. */
const MARK = 'untoldOperation';

/** In milliseconds: what was in front for less hasn't been read. */
const MOMENT = 2000;

/** There is only one, since an operation holds the whole app. */
let latest: { operation: Telling; end: End } | undefined;

/** The one that the mark speaks of: what asks the bank without `hold` leaves none. */
let marked: Telling | undefined;

/** Only the names of the texts, since an order may hold a PIN. */
const mark = ({ unknownText, acceptedText, refusedText }: Telling, end: End) =>
  plainStorage.setItem(MARK, { end, unknownText, acceptedText, refusedText }).catch(() => {});

const unmark = () => plainStorage.removeItem(MARK).catch(() => {});

/**
 * The operation whose customer doesn't know yet how it has ended: they have neither closed its dialog nor had its
 * receipt in front. A logout, a page that throws and the next start tell it in its page's place.
 */
export const untold = {
  /** Called before its request leaves. */
  async hold(operation: Telling) {
    latest = { operation, end: 'unknown' };
    marked = operation;
    await mark(operation, 'unknown');
  },

  /** The bank has said how it ends. */
  settle(operation: Telling, end: End) {
    latest = { operation, end };
    if (operation === marked) mark(operation, end);
  },

  /** Nothing has left the phone, which its page says. The next start has nothing to tell. */
  settleUnsent(operation: Telling) {
    latest = { operation, end: 'refused' };
    unmark();
  },

  /** The customer has closed the dialog or the notice that says it. */
  told() {
    if (!latest) return;
    latest = undefined;
    unmark();
  },

  /** Its receipt has opened: it counts as told after a moment, which the app has to be in front for. */
  toldOnceSeen() {
    const shown = latest;
    onceInFront(MOMENT, () => {
      if (latest === shown) untold.told();
    });
  },

  /** Finds out whether the app was ended before it could tell. */
  async recall() {
    // A mark that is damaged still says that there was an operation.
    const stored = await plainStorage.getItem(MARK).catch((failure) => failure instanceof SyntaxError);
    if (!stored || latest) return;
    // An earlier version has kept one text, or none, and a text may have gone since.
    const kept = typeof stored === 'string' ? { unknownText: stored } : Object(stored);
    const texts = Object.entries(kept).filter(([, text]) => isTextKey(String(text)));
    latest = {
      operation: { unknownText: 'common.outcomeUnknown', ...Object.fromEntries(texts) },
      end: kept.end === 'accepted' || kept.end === 'refused' ? kept.end : 'unknown',
    };
  },

  /** What there is to tell, if anything. */
  notice() {
    if (!latest) return undefined;
    const { t } = resourcesI18n;
    const { unknownText, acceptedText, refusedText } = latest.operation;
    return {
      unknown: { title: t('common.outcomeUnknownTitle'), text: t(unknownText) },
      accepted: { title: t('common.acceptedTitle'), text: t(acceptedText ?? 'common.acceptedUnseen') },
      refused: { title: t('main.OPFailed'), text: t(refusedText ?? 'common.refusedUnseen') },
    }[latest.end];
  },
};
