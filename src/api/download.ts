import { fromBytes } from './base64';
import type { Headers } from './headers';
import { HttpFailure, type HttpResponse } from './http';

/** Posts for a file and gives its bytes as Base64 text. No time-out, no logout. */
export async function download(url: string, body: unknown, headers: Headers): Promise<HttpResponse<string>> {
  const given = Object.entries(headers).filter(([, value]) => value !== undefined && value !== null);
  const answer = await fetch(url, {
    method: 'POST',
    headers: Object.fromEntries(given.map(([name, value]) => [name, String(value)])),
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw new HttpFailure(`Request failed with status code ${answer.status}`);
  const bytes = new Uint8Array(await answer.arrayBuffer());
  return { data: fromBytes(bytes), status: answer.status, headers: Object.fromEntries(answer.headers) };
}
