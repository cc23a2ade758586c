/*
 * Asks the voice assistant two questions and closes it, in both languages, then checks that no
 * microphone is still on and no sound file still held. `watchPhone` wraps the browser's own
 * functions inside the page and gives back a function that reads the counts at any moment. It has
 * to run before the assistant first opens, or the earliest stream would go unnoticed.
 */
import type { Page } from 'playwright-core';
import { openLogin, press, say, screenshot, see } from './browser';

const microphoneButton = { fa: 'دستیار صوتی', en: 'Voice assistant' };

/** Notes each use of the microphone, and each file that has an address. */
async function watchPhone(page: Page) {
  const phone = await page.evaluateHandle(() => {
    const used = { streams: [] as MediaStream[], files: new Set<string>() };
    // The original function is bound to its object, because the browser refuses the call without
    // it.
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    mediaDevices.getUserMedia = (wish) =>
      open(wish).then((stream) => {
        // Streams are added and not removed, so the list keeps one entry for each time the
        // microphone was opened.
        used.streams.push(stream);
        return stream;
      });
    const { createObjectURL } = URL;
    URL.createObjectURL = (file) => {
      const address = createObjectURL(file);
      used.files.add(address);
      return address;
    };
    URL.revokeObjectURL = (address) => void used.files.delete(address);
    return used;
  });
  // The streams stay in the page, since they can't be passed to the test. Only plain values come
  // out: whether each is still active, and how many files are left.
  return () =>
    phone.evaluate(({ streams, files }) => ({
      listening: streams.map(({ active }) => active),
      files: files.size,
    }));
}

test.each(['fa', 'en'] as const)(
  'in %s a visitor asks a question aloud, and nothing is left',
  async (language) => {
    const page = await openLogin(language);
    const phone = await watchPhone(page);

    await press(page, microphoneButton[language]);
    await see(page, 'ضبط');
    await screenshot(page, `voice recording ${language}`);
    await say(page, 'هوا چطور است');
    await see(page, 'درباره ساعت کار');
    await say(page, 'ساعت کار');
    await see(page, 'باز هستند');
    await screenshot(page, `voice answer ${language}`);
    await press(page, 'بستن');
    // Two questions opened the microphone twice; both streams must have ended and each file
    // address been given back.
    expect(await phone()).toEqual({ listening: [false, false], files: 0 });

    await press(page, microphoneButton[language]);
    await see(page, 'ضبط');
    // Opening it again adds a third stream, which is live while recording. Closing in the middle
    // of a recording, without a question, must end that one too.
    expect((await phone()).listening).toEqual([false, false, true]);
    await press(page, 'بستن');
    expect(await phone()).toEqual({ listening: [false, false, false], files: 0 });
  },
);
