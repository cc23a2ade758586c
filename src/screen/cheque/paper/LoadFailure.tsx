import { useState } from 'react';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { PageFailure } from '@/domain/asking/PageFailure';

/** Tells why a list is missing: once in a dialog, and afterwards in the list's place. */
export function LoadFailure({ text }: { text: string }) {
  const [isRead, setRead] = useState(false);
  if (isRead) return <EmptyComponent text={text} />;
  return <PageFailure text={text} onDismiss={() => setRead(true)} />;
}
