/*
 * Checks that texts survive the way into base64 and back, plain or scrambled with a key.
 */
import { expect, test } from 'vitest';
import { tvxBase64 } from './tvxBase64';
import { XORCipher } from './XORCipher';

test.each([
  ['', ''],
  ['ada@example.com:pass', 'YWRhQGV4YW1wbGUuY29tOnBhc3M='],
  ['è 🛰', 'w6gg8J+bsA=='],
  ['\ttab\nline', 'CXRhYgpsaW5l'],
  ['\uFEFFmark', '77u/bWFyaw=='],
])('%j is %s in base64', (text, base64) => {
  expect(tvxBase64.encode(text)).toBe(base64);
  expect(tvxBase64.decode(base64)).toBe(text);
});

// The first fails in `atob`; the second is the byte FF, which UTF-8 never contains.
test.each(['no base64!', '/w=='])('%s cannot be decoded', (base64) => {
  expect(() => tvxBase64.decode(base64)).toThrow();
});

// 'abc' with 'k' (6B) gives the bytes 0A 09 08, hence 'CgkI'; a short key starts over.
test.each([
  ['k', 'abc', 'CgkI'],
  ['key', 'abcd', 'CgcaDw=='],
  ['key', 'https://cell-1.example.com', 'AxENGxZDREoaDgkVRlRXDh0YBhUVDksaBAg='],
])('with the key %s, %s is scrambled and read back', (key, text, scrambled) => {
  expect(XORCipher.encode(key, text)).toBe(scrambled);
  expect(XORCipher.decode(key, scrambled)).toBe(text);
});
