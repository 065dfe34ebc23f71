/*
 * Explains the marks on the port panel as a list of icons with their texts, followed by the dashed
 * sample for an unknown device.
 */
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './interfaces.texts';

const DETAIL = 'DEVICE.INTERFACES.INTERFACE_DETAIL';
/**
 * Icon, colour and text key. The icon is also the list key, so it may occur only once. Icons and
 * colours repeat by hand what PortMark and PortPanel draw, so a change there has to be made here
 * too.
 */
const marks = [
  ['online', 'online', `${DETAIL}.OPERATION_STATUS_UP`],
  ['offline', 'offline', 'DEVICE.INTERFACES.LEGEND.MISSING'],
  ['idle', 'dark-gray', `${DETAIL}.OPERATION_STATUS_DOWN`],
  ['port-off', 'dark-gray', `${DETAIL}.ADMINISTRATION_STATUS_DOWN`],
  ['port-power', 'dark-gray', 'DEVICE.INTERFACES.LEGEND.POWER'],
] as const;

/** What the marks on the ports mean. */
export const PortLegend = () => (
  <ul className="tvx-port-panel__legend">
    {marks.map(([icon, color, text]) => (
      <li key={icon}>
        <SvgIcon iconName={icon} color={color} size={1} />
        {translate(text)}
      </li>
    ))}
    <li>
      <span className="tvx-port-panel__dashes" />
      {translate('DEVICE.INTERFACES.LEGEND.UNKNOWN')}
    </li>
  </ul>
);
