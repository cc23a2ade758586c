import { plainStorage } from '@/storage';

/** How many events there were when the list was last left: one number for the whole phone. */
export const EVENT_REPORT_SEEN_TOTAL_COUNT_KEY = 'eventReportSeenTotalCount';

export async function loadEventReportSeenTotalCount() {
  const count = Number(await plainStorage.getItem(EVENT_REPORT_SEEN_TOTAL_COUNT_KEY).catch(() => 0));
  return Number.isFinite(count) && count > 0 ? count : 0;
}

/** If the phone refuses it, the events are only marked as new once more. */
export async function saveEventReportSeenTotalCount(count: number) {
  if (count > 0) await plainStorage.setItem(EVENT_REPORT_SEEN_TOTAL_COUNT_KEY, count).catch(() => {});
}

export const getEventReportNewItemsCount = (total: number, seen: number) => Math.max(0, total - seen);
