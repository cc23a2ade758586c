// Runs in the page, as it stands: stores what a registration leaves, the way the app's own storages do.
(async () => {
  const ready = (request) =>
    new Promise((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  const opening = indexedDB.open('keychain', 1);
  // Fires only when the database is new or of a lower version, so the two stores are made once.
  // They have no key path, which is why put passes the name beside the value.
  opening.onupgradeneeded = () => {
    opening.result.createObjectStore('key');
    opening.result.createObjectStore('values');
  };
  const database = await ready(opening);
  const put = (store, name, value) =>
    ready(database.transaction(store, 'readwrite').objectStore(store).put(value, name));

  const bytes = (text) => new TextEncoder().encode(text);
  // The key is not extractable, yet IndexedDB can store the key object itself.
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await put('key', 'key', key);
  for (const [name, value] of Object.entries({
    activationTicket: 'registered',
    nationalCode: '1234567891',
  })) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    // The name is authenticated with the value, so data moved under another name would not
    // decrypt.
    const cipher = { name: 'AES-GCM', iv, additionalData: bytes(name) };
    await put('values', name, {
      iv,
      data: await crypto.subtle.encrypt(cipher, key, bytes(JSON.stringify(value))),
    });
  }
  database.close();
  localStorage.setItem('activation', 'true');
})();
