import type { ServiceManifest } from '@/platform/serviceManifest';
import { channelTexts } from './channels.texts';

export const manifest: ServiceManifest = { texts: [channelTexts] };
