/*
 * Offers `translate` as a service that is either called itself or asked by method, for one key or
 * several.
 */
import { type TextKey, type TextParameters, translate } from './texts';

declare module '@/platform/injector' {
  interface Services {
    translationService: typeof translationService;
  }
}

const getTranslationByKey = (key: TextKey, parameters?: TextParameters) =>
  translate(key, parameters);

/** Callable itself: `translationService(key)` is `translationService.getTranslationByKey(key)`. */
export const translationService = Object.assign(getTranslationByKey.bind(null), {
  getTranslationByKey,
  // No parameters are passed, so placeholders come out empty; a key without a text gives itself.
  getTranslationByKeys: <Key extends TextKey>(keys: readonly Key[]) =>
    Object.fromEntries(keys.map((key) => [key, translate(key)])) as Record<Key, string>,
});
