/*
 * Searches the messages of a thread and scrolls to the current match. The term and the position
 * give the matches and the current row at each render, and an effect scrolls there when that row
 * changes.
 */
import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { holds, type ThreadRow } from './thread';

const LAYOUT_TIME = 100;

/** Steps through the rows that hold a term, and keeps the current one in view. */
export function useThreadSearch(rows: ThreadRow[]) {
  const [{ term, position }, setSearch] = useState({ term: '', position: 0 });
  /** Counts the scrolls to a row that wasn't laid out yet. */
  const [misses, setMisses] = useState(0);
  const list = useRef<FlatList<ThreadRow>>(null);

  // With matches in rows 2, 5 and 9, position 1 makes row 5 current. An empty term has to be
  // caught here, since each text includes it.
  const matches = term
    ? rows.flatMap(({ message }, index) => (holds(message.body, term) ? [index] : []))
    : [];
  const current = matches.at(position);

  useEffect(() => {
    if (current === undefined) return;
    const scroll = () => list.current?.scrollToIndex({ index: current, viewPosition: 0.5 });
    // Zero until the first miss, then 100 ms, which gives the list time to lay out rows.
    const timer = setTimeout(scroll, misses && LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [current, misses]);

  return {
    term,
    position,
    matches,
    current,
    // `holds` lowers the case of the message only, so the term must come in lower case.
    filter: (newTerm: string) => setSearch({ term: newTerm, position: 0 }),
    stepTo: (newPosition: number) => setSearch({ term, position: newPosition }),
    listProps: {
      ref: list,
      onScrollToIndexFailed({ index, averageItemLength }: { index: number; averageItemLength: number }) {
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
        // The current row is still the same, so this count is what runs the effect again.
        setMisses((count) => count + 1);
      },
    },
  };
}
