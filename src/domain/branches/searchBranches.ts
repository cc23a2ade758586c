import { convertNumberToEnglish } from '@/bank/digits';

type Searched = { branchName?: string; branchCode?: string | number; address?: string };

/** Keyboards and the bank's lists mix the Arabic and the Persian forms of two letters. */
const wordsIn = (text: string | number | null | undefined) =>
  convertNumberToEnglish(String(text ?? ''))
    .toLowerCase()
    .replaceAll('ي', 'ی')
    .replaceAll('ك', 'ک')
    .split(/[\s,،]+/)
    .filter(Boolean);

/**
 * The places with a word in their name, code or address that begins with a word of the term. Those that
 * have more of the term's words come first, and among these the ones that have them in name or code.
 */
export function searchBranches<Place extends Searched>(places: Place[], term: string): Place[] {
  const wanted = wordsIn(term);
  const countIn = (words: string[]) =>
    wanted.filter((start) => words.some((word) => word.startsWith(start))).length;
  return places
    .map((place) => {
      const title = [...wordsIn(place.branchName), ...wordsIn(place.branchCode)];
      return { place, inTitle: countIn(title), found: countIn([...title, ...wordsIn(place.address)]) };
    })
    .filter(({ found }) => found > 0)
    .sort((one, other) => other.found - one.found || other.inTitle - one.inTitle)
    .map(({ place }) => place);
}
