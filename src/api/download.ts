import { fromBytes } from './base64';
import type { Headers } from './headers';
import { HttpFailure, type HttpResponse, headerTexts } from './http';

/** Posts for a file and gives its bytes as Base64 text. No time-out, no logout. */
export async function download(url: string, body: unknown, headers: Headers): Promise<HttpResponse<string>> {
  const answer = await fetch(url, {
    method: 'POST',
    headers: headerTexts(headers),
    body: JSON.stringify(body),
  });
  // The bank refuses with status 200 too, by an answer in JSON.
  if (!answer.ok || answer.headers.get('content-type')?.includes('json'))
    throw new HttpFailure(`No file came with status code ${answer.status}`);
  const bytes = new Uint8Array(await answer.arrayBuffer());
  return { data: fromBytes(bytes), status: answer.status, headers: Object.fromEntries(answer.headers) };
}
