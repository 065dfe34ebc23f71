/** Some browsers on Linux call their language "C", which no formatter knows; the charts make one at once. */
try {
  Intl.getCanonicalLocales(navigator.language);
} catch {
  Object.defineProperty(navigator, 'language', { value: 'en-US', configurable: true });
}
