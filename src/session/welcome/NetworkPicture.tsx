/*
 * Draws a network as SVG lines with icons laid over them, and lets one access point change with
 * the step. The step picks an entry from NEWS and one from STATES, so both lists need as many
 * entries as the introduction has slides. The state ends up in class names, for the style sheet to
 * show. The picture is hidden from screen readers.
 */
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { translate } from './introduction.texts';
import './NetworkPicture.css';

/** A place in the picture, in hundredths of its width and height. */
interface Node {
  icon: IconName;
  /**
   * Used twice: as a unit in the 100 by 100 view box and as a percentage for the icon. The drawing
   * is stretched without keeping its proportions, so lines and icons meet at whatever size it has.
   */
  x: number;
  y: number;
}

/**
 * The lines of the other nodes meet here, which is why it gets none of its own.
 */
const SWITCH: Node = { icon: 'welcome-switch', x: 50, y: 56 };
const TROUBLED: Node = { icon: 'welcome-access-point', x: 11, y: 88 };
const NODES: Node[] = [
  { icon: 'welcome-internet', x: 50, y: 12 },
  { icon: 'welcome-router', x: 50, y: 34 },
  SWITCH,
  TROUBLED,
  { icon: 'welcome-server', x: 37, y: 88 },
  { icon: 'welcome-camera', x: 63, y: 88 },
  { icon: 'welcome-printer', x: 89, y: 88 },
];

/** What the picture says about the troubled device, by slide. */
const NEWS: (TextKey | undefined)[] = [
  undefined,
  'WELCOME.PICTURE.OFFLINE',
  'WELCOME.PICTURE.POWER_CYCLE',
  'WELCOME.PICTURE.ONLINE',
];
const STATES = ['online', 'offline', 'restarting', 'online'];

/**
 * Nodes below the switch hang on a shared rail at height 72: the server gives M50 56V72H37V88.
 * Those above get a straight line down: the router gives M50 34V56.
 */
const pathTo = ({ x, y }: Node) =>
  y > SWITCH.y ? `M${SWITCH.x} ${SWITCH.y}V72H${x}V${y}` : `M${x} ${y}V${SWITCH.y}`;

/** A small network in which one device fails, is restarted from afar and comes back. */
export function NetworkPicture({ step }: { step: number }) {
  // Compares the object itself, so NODES has to hold TROUBLED and not a copy of it, or the device
  // would stay online at each step.
  const stateOf = (node: Node) => (node === TROUBLED ? STATES[step] : 'online');
  const news = NEWS[step];
  return (
    <div className="tvx-network-picture" aria-hidden="true">
      <svg viewBox="0 0 100 100" preserveAspectRatio="none" role="presentation">
        {NODES.filter((node) => node !== SWITCH).map((node) => (
          <g key={node.icon} className={`tvx-network-picture__link--${stateOf(node)}`}>
            <path d={pathTo(node)} />
            <path d={pathTo(node)} className="tvx-network-picture__traffic" />
          </g>
        ))}
      </svg>
      {NODES.map((node) => (
        <span
          key={node.icon}
          className={`tvx-network-picture__node tvx-network-picture__node--${stateOf(node)}`}
          style={{ left: `${node.x}%`, top: `${node.y}%` }}
        >
          <SvgIcon iconName={node.icon} size="large" />
        </span>
      ))}
      {news && (
        <div key={step} className="tvx-network-picture__news">
          <b>{translate('WELCOME.PICTURE.DEVICE')}</b>
          <span className={`tvx-network-picture__state--${STATES[step]}`}>{translate(news)}</span>
        </div>
      )}
    </div>
  );
}
