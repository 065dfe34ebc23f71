/*
 * Loads two dictionaries into the common store and reads them through the service, called directly
 * and by its methods.
 */
import { expect, test } from 'vitest';
import { loadTranslations, type TextKey } from './texts';
import { translationService } from './translationService';

const key = (name: string) => name as TextKey;

test('dictionaries merge, and values go in as they are', () => {
  loadTranslations({ TEST: { FOUND: '{{ count }} found in {{place}}', NONE: 'None' } });
  // `TEST.NONE` comes a second time and the later text wins.
  loadTranslations({
    TEST: { NONE: 'Nothing yet' },
    'TEST.WHEN': ({ isNight }) => (isNight ? 'at night' : 'by day'),
  });
  // `$&` and `{{count}}` must come out unchanged: an inserted value is neither a replacement
  // pattern nor filled in again.
  const values = { count: 3, place: '<b>$& {{count}}</b>' };
  expect(translationService(key('TEST.FOUND'), values)).toBe('3 found in <b>$& {{count}}</b>');
  expect(translationService.getTranslationByKey(key('TEST.WHEN'), { isNight: true })).toBe(
    'at night',
  );
  expect(translationService.getTranslationByKeys([key('TEST.NONE'), key('TEST.MISSING')])).toEqual({
    'TEST.NONE': 'Nothing yet',
    'TEST.MISSING': 'TEST.MISSING',
  });
});
