/*
 * Shows a card with the basic facts of an operating system and a button that opens the credentials
 * of the device. The variables come from the parent, the device from the surrounding host. The
 * `facts` table sets which rows there can be, their labels and their order, whatever the order of
 * the variables. The first import brings in no name; it is there for what loading that module
 * does.
 */
import '../access/access.texts';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import type { Variable } from '@/requests/variables/variableRequests';
import { openCredentials } from '../access/openCredentials';
import { useDeviceHost } from '../detail/DeviceHost';
import { factName } from './osFacts';
import { translate } from './system.texts';

/** What a system is, in the order in which people ask. */
const facts: Record<string, TextKey> = {
  name: 'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.NAME',
  version: 'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.VERSION',
  build: 'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.BUILD_NUMBER',
  architecture: 'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.ARCHITECTURE',
  serial: 'SERIAL_NUMBER',
  vendor: 'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.VENDOR',
};

export function OsBasicInformation({ variables }: { variables: readonly Variable[] }) {
  const { deviceId } = useDeviceHost();
  return (
    <TitledCard
      title={translate('DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.SECTION_TITLE')}
      actions={
        <Button
          type="navigation"
          height="small"
          leftIcon={<SvgIcon iconName="key" size={2} />}
          onClick={() => openCredentials(deviceId)}
        >
          {translate('DEVICE.CREDENTIALS.TITLE')}
        </Button>
      }
      className="tvx-os-facts"
    >
      <dl>
        {Object.entries(facts).map(([name, label]) => {
          // The first variable with a matching name wins; later ones of that name are ignored.
          const value = variables.find((variable) => factName(variable) === name)?.value;
          // A fact that wasn't read, or is an empty string, gets no row at all, so no label stands
          // without a value.
          return (
            value && (
              <div key={name}>
                <dt>{translate(label)}</dt>
                <dd>{value}</dd>
              </div>
            )
          );
        })}
      </dl>
    </TitledCard>
  );
}
