import type { ServiceManifest } from '@/platform/serviceManifest';
import { shellTexts } from './shell.texts';

export const manifest: ServiceManifest = { texts: [shellTexts] };
