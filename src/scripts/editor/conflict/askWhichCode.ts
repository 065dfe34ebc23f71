import { openLayer } from '@/kit/layers/openLayer';
import { CodeConflict } from './CodeConflict';

/** Shows what differs, and asks which code is to stay. Nothing, when nobody has decided. */
export const askWhichCode = (stored: string, own: string): Promise<'stored' | 'own' | undefined> =>
  openLayer(CodeConflict, { stored, own }).closed;
