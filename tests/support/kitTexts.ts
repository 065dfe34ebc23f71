/*
 * Loads each set of texts that the kit's manifest lists.
 */
import { manifest } from '@/kit/kit.services';
import { loadTranslations } from '@/platform/texts';

for (const texts of manifest.texts ?? []) loadTranslations(texts);
