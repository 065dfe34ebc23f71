import type { ServiceManifest } from '@/platform/serviceManifest';
import { kitTexts } from './kit.texts';

export const manifest: ServiceManifest = { texts: [kitTexts] };
