/*
 * Shows the card with what is known of a device, from its product down to the note that people
 * wrote. The live device is first reduced to plain values by readFacts, and the card is drawn from
 * those alone. A second source, the editors, decides which facts can be changed, and so also which
 * empty ones still get a line.
 */
import '../bulk/bulk.texts';
import type { ReactNode } from 'react';
import type { Device } from '@/domain/devices/Device';
import { Card } from '@/kit/Card';
import { SvgIcon } from '@/kit/SvgIcon';
import { dateText } from '@/platform/dates';
import { ConnectionFacts } from '../connections/ConnectionFacts';
import { readDeviceRow } from '../row/readDeviceRow';
import { useDevice } from './DeviceHost';
import { translate } from './detail.texts';
import type { DeviceFact } from './deviceParts';
import { EditFact, useEditors } from './EditFact';
import { Fact } from './Fact';
import './DeviceFacts.css';

/** What a device is, and where it can be found. */
export function DeviceFacts() {
  const device = useDevice(readFacts);
  const editors = useEditors();
  // Stands below the hooks, which have to run in the same order on every render, also once the
  // device is gone.
  if (!device) return null;
  const { firstSeen, timezone, isImportant } = device;

  // A line needs a value or an editor. An empty note gives no line to people who can not edit it;
  // for the others the line holds only the editor, which is told that the fact is empty.
  function editable(fact: DeviceFact, name: string, value: ReactNode) {
    const editor = editors?.[fact];
    return (
      (value || editor) && (
        <Fact name={name}>
          {value}
          <EditFact editor={editor} isEmpty={!value} />
        </Fact>
      )
    );
  }

  return (
    <Card Component="section" flexDirection="column" p={5} className="tvx-device-facts">
      <div className="tvx-device-facts__product">
        <SvgIcon iconName={device.icon} size="large" />
        <div>
          <h2>{device.product || device.type}</h2>
          {device.product && <small>{device.type}</small>}
        </div>
        <EditFact editor={editors?.details} />
      </div>
      <dl>
        {editable('address', translate('DEVICE.DETAILS.ADDRESS'), device.address)}
        {device.mac && <Fact name={translate('DEVICE.DETAILS.MAC')}>{device.mac}</Fact>}
        {editable('location', translate('LOCATION'), device.location)}
        <ConnectionFacts />
        {firstSeen && (
          <Fact name={translate('DEVICE.DETAILS.FIRST_SEEN')}>{dateText(firstSeen, timezone)}</Fact>
        )}
        {editable(
          'importance',
          translate('EDIT_COLUMN.IMPORTANCE'),
          // That it is not important is worth a line only where people can change it.
          (isImportant || editors?.importance) && <Importance isImportant={isImportant} />,
        )}
        {editable(
          'note',
          translate('DEVICE.DETAILS.NOTE'),
          device.note && <span className="tvx-device-facts__note">{device.note}</span>,
        )}
      </dl>
    </Card>
  );
}

/**
 * The row's values come first, so a fact of the same name below replaces them. A vendor "Acme"
 * without a model gives the product "Acme"; with neither it is empty, and the card then takes the
 * type as its heading and leaves out the small line.
 */
const readFacts = (device: Device) => ({
  ...readDeviceRow(device),
  product: [device.enriched_vendor.name, device.enriched_model].filter(Boolean).join(' '),
  type: device.typeLabel,
  // Devices that were added by address have a made-up one.
  mac: device.isExternalIPDevice || device.fromSubnet ? undefined : device.mac,
  firstSeen: device.first_seen_on,
  timezone: device.getAgent()?.timezone,
  note: device.details?.user_note,
});

function Importance({ isImportant }: { isImportant: boolean }) {
  if (!isImportant) return translate('EDIT_COLUMN.NOT_IMPORTANT');
  return (
    <span className="tvx-device-facts__importance">
      <SvgIcon iconName="important-device" size={1} />
      {translate('EDIT_COLUMN.IMPORTANT')}
    </span>
  );
}
