declare module '@/platform/injector' {
  interface Services {
    tvxBase64: typeof tvxBase64;
  }
}

export function bytesToBase64(bytes: Uint8Array): string {
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

export function base64ToBytes(base64: string): Uint8Array<ArrayBuffer> {
  return Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
}

/** Base64 of a text's UTF-8 bytes. What is neither base64 nor UTF-8 is an error. */
export const tvxBase64 = {
  encode: (text: string) => bytesToBase64(new TextEncoder().encode(text)),
  decode: (base64: string) =>
    new TextDecoder('utf-8', { fatal: true, ignoreBOM: true }).decode(base64ToBytes(base64)),
};
