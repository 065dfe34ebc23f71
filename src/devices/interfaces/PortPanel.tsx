/*
 * Draws the ports as buttons in blocks, one case for each stack member, with the legend and the
 * power use beside them. PortPanel groups the ports and picks the single one that takes the tab
 * key, and FrontPanel lays out each group. The choice lives with the caller: a press only reports
 * the port's id, and the chosen id comes back as a prop.
 */
import { TitledCard } from '@/kit/cards/TitledCard';
import { classNames } from '@/kit/htmlEnhancer';
import { horizontal, listKeys } from '@/kit/listKeys';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './interfaces.texts';
import { PoePower } from './PoePower';
import { PortLegend } from './PortLegend';
import { PortMark, statusText } from './PortMark';
import { byStackMember, isCounted } from './portOrder';
import { isMissing, isPowering, isUnknown, type ShownPort } from './readPorts';
import './PortPanel.css';

/** On the case, so many stand in a block of two rows. */
const BLOCK = 12;

interface PortChoice {
  ports: readonly ShownPort[];
  /** The id of the chosen port. */
  chosen: string | undefined;
  /**
   * Gets the id on every press, also that of the port already chosen, so what a second press means
   * is up to the caller.
   */
  onChoose: (id: string) => void;
}

/** The ports as they stand on the switch; those of a device in another order are only listed. */
export function PortPanel({ ports, chosen, onChoose }: PortChoice) {
  // Groups that isCounted turns down are dropped. If none is left the whole card goes, and the
  // power use with it.
  const members = byStackMember(ports).filter((one) => isCounted(one.ports));
  if (members.length === 0) return null;
  const shown = members.flatMap((one) => one.ports);
  // The toolbar has one tab stop over all stack members, not one for each. If the chosen port
  // isn't on the panel, or none is chosen, the first port takes that role; otherwise the keyboard
  // could not get in.
  const entrance = shown.find(({ id }) => id === chosen) ?? shown[0];
  return (
    <TitledCard
      title={translate('DEVICE.INTERFACES.PORTS')}
      actions={<PortLegend />}
      className="tvx-port-panel"
    >
      <div className="tvx-port-panel__row">
        <div
          role="toolbar"
          aria-label={translate('DEVICE.INTERFACES.PORTS')}
          onKeyDown={(event) => listKeys(event, '.tvx-port', horizontal)}
        >
          {members.map(({ member, ports: own }) => (
            <div key={member ?? ''}>
              {member !== undefined && (
                <h3>{translate('DEVICE.INTERFACES.STACK_MEMBER', { member })}</h3>
              )}
              <FrontPanel ports={own} chosen={chosen} onChoose={onChoose} entrance={entrance} />
            </div>
          ))}
        </div>
        <PoePower />
      </div>
    </TitledCard>
  );
}

/**
 * Shares the props of the whole panel, but here the ports are those of one stack member.
 */
interface FrontPanelProps extends PortChoice {
  /** The only port that the tab key stops at; arrows lead to the others. */
  entrance: ShownPort | undefined;
}

function FrontPanel({ ports, chosen, onChoose, entrance }: FrontPanelProps) {
  // Cuts the ports into runs of twelve, with the rest in the last one: 28 ports give blocks of 12,
  // 12 and 4. The order stays as byStackMember gave it.
  const blocks = Array.from({ length: Math.ceil(ports.length / BLOCK) }, (_, place) =>
    ports.slice(place * BLOCK, (place + 1) * BLOCK),
  );
  // The entrance is compared as an object, not by id, so the ports here have to be the very ones
  // it was picked from. In a member that doesn't hold it, no button takes the tab key.
  return (
    <div className="tvx-port-panel__case">
      {blocks.map((block) => (
        <div key={block[0]?.id} className="tvx-port-panel__block">
          {block.map((port) => (
            <button
              key={port.id}
              type="button"
              tabIndex={port === entrance ? 0 : -1}
              aria-pressed={port.id === chosen}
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
              onClick={() => onChoose(port.id)}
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

/**
 * Serves as both label and tooltip, since the button itself shows little more than a mark and its
 * place. Reads like "Port 5, Printer, Up"; with nothing plugged in the middle part is dropped.
 */
const nameOfPort = (port: ShownPort): string =>
  [
    translate('DEVICE.INTERFACES.PORT', { number: port.number }),
    port.plugged?.name,
    statusText(port),
  ]
    .filter(Boolean)
    .join(', ');
