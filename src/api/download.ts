import { fromBytes } from './base64';
import type { Headers } from './headers';
import { failUnconnected, HttpFailure, type HttpResponse, reach } from './http';

/** Posts for a file and gives its bytes as Base64 text. No time-out, no logout. */
export async function download(url: string, body: unknown, headers: Headers): Promise<HttpResponse<string>> {
  // Of a compressed file Android doesn't tell the length, by which a broken connection is noticed.
  const uncompressed = { ...headers, 'Accept-Encoding': 'identity' };
  const answer = await reach({ method: 'POST', url, headers: uncompressed, body });
  const { headers: said } = answer;
  // The bank refuses with status 200 too, by an answer in JSON, and the login page of a Wi-Fi looks like a file.
  if (!answer.ok || /json|html/.test(said.get('content-type') ?? ''))
    throw new HttpFailure(`No file came with status code ${answer.status}`);
  const bytes = new Uint8Array(await answer.arrayBuffer().catch(failUnconnected));
  // Android hands over what has come before the connection broke, as if that were all.
  if (!said.has('content-encoding') && bytes.length < Number(said.get('content-length')))
    throw new HttpFailure('The file is cut short');
  return { data: fromBytes(bytes), status: answer.status, headers: Object.fromEntries(said) };
}
