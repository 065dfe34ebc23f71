/*
 * Reads the last speed test live and shows both directions in Mb/s.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { toMbs } from '@/platform/toMbs';
import { translate } from './map.texts';

/** The last speed test of the site. */
export function InternetSpeed() {
  const { down, up } = useLive(() => {
    const { download, upload } = inject('netToolsService').getLastSpeedTest();
    return { down: download.value, up: upload.value };
  });
  // The download value alone decides: 0 or a missing value gives the text for no test, whatever
  // the upload value is.
  if (!down) return <small>{translate('NETWORK_TOPOLOGY.NO_SPEED_TEST')}</small>;
  return (
    <small>
      {translate('NETWORK_TOPOLOGY.DOWN')} <b>{toMbs(down)}</b> Mb/s
      <br />
      {translate('NETWORK_TOPOLOGY.UP')} <b>{toMbs(up)}</b> Mb/s
    </small>
  );
}
