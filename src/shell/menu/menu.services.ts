/*
 * Offers the menu's texts as a manifest that holds nothing else.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { menuTexts } from './menu.texts';

export const manifest: ServiceManifest = { texts: [menuTexts] };
