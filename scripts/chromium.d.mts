/** The full path of a Chromium; undefined when the test tool keeps one of its own. */
export function findChromium(): string | undefined;
export function ensureChromium(): boolean;
