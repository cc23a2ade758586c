/*
 * Plays the face check with a dialog in which the tester picks the outcome. The setup added last
 * hears the result, and any choice but success goes to it as it is. A success first sends the
 * ticket to the bank, whose own ticket is kept for `getTicket`.
 */
import type { LivenessSetup } from './liveness';
import { askOnPhone, inDialogLanguage } from './phoneDialog';

/** What the phone's module can report of a check. */
const results = [
  'success',
  'fail',
  'internet error',
  'vpn error',
  'send error',
  'face not find',
  'time out',
  'faceVerification_BelongSamePerson',
  'faceVerification_BelongDifferentPerson',
  'faceVerification_NotVerify',
  'faceVerification_FaceNotFound1',
  'faceVerification_FaceNotFound2',
  'back',
  'error',
  'spoof',
  'unknown',
];

const setups: LivenessSetup[] = [];
let ticketOfSuccess = '';

/** A sandbox build lets the tester choose how the check ends. The ticket comes from the bank all the same. */
export const playedLiveness = {
  setUp(setup: LivenessSetup): () => void {
    setups.push(setup);
    return () => setups.splice(setups.indexOf(setup), 1);
  },

  async start(ticket: string): Promise<void> {
    const setup = setups.at(-1);
    if (!setup) return;
    // A cancel gives -1, which finds nothing in `results` and so counts as "back".
    const chosen =
      results[await askOnPhone(inDialogLanguage('تشخیص چهره', 'Face detection'), results)] ?? 'back';
    // The setup may have been taken away while the dialog was open; then nobody is told.
    if (!setups.includes(setup)) return;
    if (chosen !== 'success') return setup.onLivenessResult(chosen);
    setup.onSendDataState('start');
    try {
      const answer = await fetch(`${setup.baseURL}Verify`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ nationalCode: setup.nationalCode, ticket, result: chosen }),
      });
      ticketOfSuccess = (await answer.json()).ticket;
      setup.onSendDataState('end');
      // An answer without a ticket turns the chosen success into a "fail".
      setup.onLivenessResult(ticketOfSuccess ? chosen : 'fail');
    } catch {
      setup.onLivenessResult('send error');
    }
  },

  getTicket: async () => ticketOfSuccess,
};
