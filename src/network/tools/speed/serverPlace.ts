/*
 * Words the place of a test server, with the state in brackets if there is one, or "N/A" without a
 * site name.
 */
import type { TestServer } from '../../diagnostics/diagnosticsHandler';
import { translate } from './speed.texts';

/** "on Denver (CO)". */
export function serverPlace(server: TestServer | undefined): string {
  const { siteName, state } = server?.location ?? {};
  if (!siteName) return translate('SPEED_TEST.NOTHING');
  return translate('SPEED_TEST.ON', { place: state ? `${siteName} (${state})` : siteName });
}
