/*
 * Checks what becomes of digits typed into a first box that is already full, by sending whole
 * texts to it as a phone does before the focus has moved.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { resourcesI18n } from '@/i18n';
import { CardNumberBoxes, NO_GROUPS } from './CardNumberBoxes';

/**
 * The boxes keep no digits themselves, so this holds them between one text and the next.
 */
function Page({ start }: { start: string[] }) {
  const [groups, setGroups] = useState(start);
  return <CardNumberBoxes groups={groups} onChange={setGroups} />;
}

// In the first row '62198' leaves the surplus '8' for the second box, and '621986' replaces it by
// '86'. In the second, '3' doesn't continue '8612'. In the third, '62819' doesn't start with
// '6219'.
test.each([
  ['go to the next box', NO_GROUPS, ['6219', '62198', '621986'], ['6219', '86', '', '']],
  ['push no others out', ['6219', '8612', '', ''], ['62193'], ['6219', '8612', '', '']],
  ['are dropped if they stand among the others', ['6219', '', '', ''], ['62819'], ['6219', '', '', '']],
])('digits that a full box gets before the focus moves on %s', async (_, start, texts, expected) => {
  await resourcesI18n.changeLanguage('en');
  render(<Page start={start} />);
  for (const text of texts) fireEvent.changeText(screen.getByLabelText('Card number 1'), text);
  expect([1, 2, 3, 4].map((box) => screen.getByLabelText(`Card number ${box}`).props.value)).toEqual(
    expected,
  );
});
