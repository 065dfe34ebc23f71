import { TvxProgressBar } from '@/components/progress/TvxProgressBar';
import { TitledCard } from '@/kit/cards/TitledCard';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { poeUsage } from '../connections/poeUsage';
import { useDevice } from '../detail/DeviceHost';
import { translate } from './interfaces.texts';
import { PortMark, statusText } from './PortMark';
import { byStackMember, isCounted } from './portOrder';
import { isMissing, isPowering, isUnknown, type ShownPort } from './readPorts';
import './PortPanel.css';

/** On the case, so many stand in a block of two rows. */
const BLOCK = 12;

interface PortChoice {
  ports: readonly ShownPort[];
  /** Its index. */
  chosen: number | undefined;
  onChoose: (index: number) => void;
}

/** The ports as they stand on the switch; those of a device in another order are only listed. */
export function PortPanel({ ports, ...choice }: PortChoice) {
  const members = byStackMember(ports).filter((one) => isCounted(one.ports));
  if (members.length === 0) return null;
  return (
    <TitledCard
      title={translate('DEVICE.INTERFACES.PORTS')}
      actions={<PanelLegend />}
      className="tvx-port-panel"
    >
      <div className="tvx-port-panel__row">
        <div>
          {members.map(({ member, ports: own }) => (
            <div key={member ?? ''}>
              {member !== undefined && (
                <h3>{translate('DEVICE.INTERFACES.STACK_MEMBER', { member })}</h3>
              )}
              <FrontPanel ports={own} {...choice} />
            </div>
          ))}
        </div>
        <PoeUsage />
      </div>
    </TitledCard>
  );
}

function FrontPanel({ ports, chosen, onChoose }: PortChoice) {
  const blocks = Array.from({ length: Math.ceil(ports.length / BLOCK) }, (_, place) =>
    ports.slice(place * BLOCK, (place + 1) * BLOCK),
  );
  return (
    <div className="tvx-port-panel__case">
      {blocks.map((block) => (
        <div key={block[0]?.index} className="tvx-port-panel__block">
          {block.map((port) => (
            <button
              key={port.index}
              type="button"
              aria-pressed={port.index === chosen}
              aria-label={nameOfPort(port)}
              title={nameOfPort(port)}
              className={classNames(
                'tvx-port',
                `tvx-${port.operation}`,
                port.isMapped ? 'tvx-mapped' : 'tvx-not-mapped',
                `tvx-${port.poe.state}`,
                isMissing(port) && 'tvx-port--missing',
                isUnknown(port) && 'tvx-port--unknown',
              )}
              onClick={() => onChoose(port.index)}
            >
              <span>
                <PortMark port={port} />
                {isPowering(port) && <SvgIcon iconName="port-power" size={1} color="dark-gray" />}
              </span>
              {port.place}
            </button>
          ))}
        </div>
      ))}
    </div>
  );
}

const nameOfPort = (port: ShownPort): string =>
  [
    translate('DEVICE.INTERFACES.PORT', { number: port.number }),
    port.plugged?.name,
    statusText(port),
  ]
    .filter(Boolean)
    .join(', ');

function PanelLegend() {
  return (
    <ul className="tvx-port-panel__legend">
      <li>
        <SvgIcon iconName="online" color="online" size={1} />
        {translate('DEVICE.INTERFACES.INTERFACE_DETAIL.OPERATION_STATUS_UP')}
      </li>
      <li>
        <SvgIcon iconName="offline" color="offline" size={1} />
        {translate('DEVICE.INTERFACES.LEGEND.MISSING')}
      </li>
      <li>
        <SvgIcon iconName="idle" color="dark-gray" size={1} />
        {translate('DEVICE.INTERFACES.INTERFACE_DETAIL.OPERATION_STATUS_DOWN')}
      </li>
      <li>
        <SvgIcon iconName="port-off" color="dark-gray" size={1} />
        {translate('DEVICE.INTERFACES.INTERFACE_DETAIL.ADMINISTRATION_STATUS_DOWN')}
      </li>
      <li>
        <SvgIcon iconName="port-power" color="dark-gray" size={1} />
        {translate('DEVICE.INTERFACES.LEGEND.POWER')}
      </li>
      <li>
        <span className="tvx-port-panel__dashes" />
        {translate('DEVICE.INTERFACES.LEGEND.UNKNOWN')}
      </li>
    </ul>
  );
}

const PLAIN = 'rgb(31, 103, 163)';
const FULL = 'rgb(204, 50, 120)';

function PoeUsage() {
  const usage = useDevice(poeUsage);
  if (!usage) return null;
  const color = usage.isExceeded ? FULL : PLAIN;
  return (
    <div className="tvx-port-panel__power">
      <span>{translate('DEVICE.INTERFACES.POE')}</span>
      <b>
        {translate('DEVICE.INTERFACES.POE_USAGE', {
          consumption: Math.round(usage.consumption),
          budget: Math.round(usage.budget),
        })}
      </b>
      <TvxProgressBar
        percentageUsage={usage.percentage}
        aria-label={translate('DEVICE.INTERFACES.POE')}
        startGradientTop={color}
        startGradientBottom={color}
        endGradientTop={color}
        endGradientBottom={color}
      />
    </div>
  );
}
