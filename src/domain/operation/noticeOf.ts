import { resourcesI18n } from '@/i18n';
import { untold } from '@/state/untold';
import { isUnsent, type Outcome } from './perform';

/** What the alert over the app says of an operation whose page has gone before it could tell its outcome. */
export function noticeOf(outcome: Outcome) {
  const { t } = resourcesI18n;
  // Who leaves before anything is sent has given it up.
  if (isUnsent(outcome)) return undefined;
  if (outcome.end === 'unknown') return { title: t('common.outcomeUnknownTitle'), text: outcome.text };
  if (outcome.end === 'refused') return { title: t('main.OPFailed'), text: outcome.text };
  if (outcome.end === 'failed')
    return { title: t('main.OPFailed'), text: outcome.receiptDetails.description };
  return untold.notice();
}
