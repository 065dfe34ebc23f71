import type { ServiceManifest } from '@/platform/serviceManifest';
import { componentTexts } from './components.texts';

export const manifest: ServiceManifest = { texts: [componentTexts] };
