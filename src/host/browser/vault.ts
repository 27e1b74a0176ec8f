/** The key never leaves the browser: scripts can use it, but not read it. */
const SEAL = 'sealed:';

const answerOf = <T>(question: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    question.onsuccess = () => resolve(question.result);
    question.onerror = () => reject(question.error);
  });

async function findKey() {
  const opening = indexedDB.open('vault');
  opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
  const database = await answerOf(opening);
  const keys = (mode: IDBTransactionMode) => database.transaction('keys', mode).objectStore('keys');
  const kept: CryptoKey | undefined = await answerOf(keys('readonly').get('key'));
  if (kept) return kept;
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await answerOf(keys('readwrite').put(key, 'key'));
  return key;
}

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0));

export async function seal(secrets: string[]) {
  const key = await findKey();
  return Promise.all(
    secrets.map(async secret => {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(secret));
      return SEAL + toText(new Uint8Array([...iv, ...new Uint8Array(sealed)]));
    }),
  );
}

export async function open(sealed: string[]) {
  const key = await findKey();
  return Promise.all(
    sealed.map(async text => {
      if (!text.startsWith(SEAL)) return text;
      const bytes = toBytes(text.slice(SEAL.length));
      const secret = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: bytes.slice(0, 12) }, key, bytes.slice(12));
      return new TextDecoder().decode(secret);
    }),
  );
}
