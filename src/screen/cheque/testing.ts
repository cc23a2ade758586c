import { asked, fetchMock } from '../testing';

/** For tests: these paths answer as given, and all others as a broken connection does. */
export function bankAnswers(answers: Record<string, object>) {
  fetchMock.mockImplementation(async (url) => {
    const answer = answers[new URL(String(url)).pathname.replace('/api/', '')];
    if (!answer) throw new TypeError('Network request failed');
    return Response.json({ isSuccessful: true, ...answer });
  });
}

export const relayed = (data: object) => ({ result: { result: { data } } });

/** What the app has sent to this path, in order. */
export const bodiesOf = (path: string) =>
  fetchMock.mock.calls
    .filter((_, index) => asked()[index] === path)
    .map(([, options]) => JSON.parse(String(options?.body)));
