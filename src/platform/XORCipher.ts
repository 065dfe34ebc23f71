declare module '@/platform/injector' {
  interface Services {
    XORCipher: typeof XORCipher;
  }
}

function combine(key: string, text: string): string {
  return Array.from(text, (character, position) =>
    String.fromCharCode(character.charCodeAt(0) ^ key.charCodeAt(position % key.length)),
  ).join('');
}

/** Scrambles what the web portal is handed in an address. The key travels along: it is no secret. */
export const XORCipher = {
  encode: (key: string, text: string) => btoa(combine(key, text)),
  decode: (key: string, base64: string) => combine(key, atob(base64)),
};
