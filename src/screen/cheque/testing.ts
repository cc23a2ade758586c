import { fetchMock } from '@/screen/testing';

/** For tests: these paths answer as given, and all others as a broken connection does. */
export function bankAnswers(answers: Record<string, object>) {
  fetchMock.mockImplementation(async (url) => {
    const answer = answers[new URL(String(url)).pathname.replace('/api/', '')];
    if (!answer) throw new TypeError('Network request failed');
    return Response.json({ isSuccessful: true, ...answer });
  });
}

export const relayed = (data: object) => ({ result: { result: { data } } });

export { bodiesOf } from '@/screen/testing';
