/*
 * Lists the documentation pages of a device as tiles that open in the external browser. The device
 * comes from the surrounding host and the pages from a query for its id. Until that has an answer
 * the list counts as empty, and nothing is drawn.
 */
import { useAnswer } from '@/api/useAnswer';
import { Card } from '@/kit/Card';
import type { IconName } from '@/kit/SvgIcon';
import { externalBrowser } from '@/platform/externalBrowser';
import { documentationPages } from '@/requests/devices/deviceQuestions';
import { useDeviceHost } from '../detail/DeviceHost';
import { DeviceTile } from '../detail/DeviceTile';
import { translate } from './documentation.texts';

/**
 * The keys have to match `integration.name` in the answer to the letter; the names are what people
 * read in the title of the tile.
 */
const SYSTEMS: Record<string, { logo: IconName; name: string }> = {
  ITGLUE: { logo: 'it-glue', name: 'IT Glue' },
  'SYNCROMSP-DOC': { logo: 'syncromsp', name: 'Syncro MSP' },
  'CONNECTWISE-DOC': { logo: 'connectwise-manage', name: 'ConnectWise PSA' },
};

/** Leads to the pages about the device in the documentation systems of the account. */
export function ConnectedServices() {
  const { deviceId } = useDeviceHost();
  // Where nobody documents anything, or can't tell, there is nothing to show.
  const { answer = [] } = useAnswer(documentationPages(deviceId));
  if (answer.length === 0) return null;
  return (
    <Card Component="section" flexDirection="column" py="xs">
      {answer.map(({ asset_url, integration }) => {
        // A system that isn't listed still gets a working tile, with the `api-gear` icon and an
        // empty name in its title.
        const { logo, name } = SYSTEMS[integration.name] ?? { logo: 'api-gear', name: '' };
        return (
          <DeviceTile
            key={asset_url}
            tileIcon={logo}
            tileTitle={translate('DEVICE.DETAILS.SEE_DEVICE_IN_SYSTEM', {
              documentationName: name,
            })}
            tileAccessoryIcon="open-outside"
            clickCallback={() => externalBrowser.openUrl(asset_url)}
          />
        );
      })}
    </Card>
  );
}
