/*
 * Draws one node's words, badges and marks as a button at the node's place in the drawing. What
 * concerns a device appears only if the node has one; the Internet and offline groups get lines of
 * their own. Keyboard use is reported through onPress and onReach, while for pointer presses the
 * canvas reads the node's id from the data-node attribute.
 */
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import type { Point } from './arrangement';
import { InternetSpeed } from './InternetSpeed';
import { translate } from './map.texts';
import type { MapFilterOptions, MapNode } from './mapRecords';
import type { SearchResult } from './nodeLook';

interface NodeLabelProps {
  node: MapNode;
  place: Point;
  isSelected: boolean;
  options: MapFilterOptions;
  searchResult: SearchResult;
  /**
   * Called for clicks whose detail is 0, as Enter and Space produce them. A mouse click counts
   * from 1 and is passed over, or the same press would be reported twice.
   */
  onPress: (id: string) => void;
  /**
   * Called on focus only where the browser would show a focus ring, so that focus gained by a
   * mouse press does not move the map.
   */
  onReach: (id: string) => void;
}

/** The words of a node, and its button for those who use the keyboard. */
export function NodeLabel({
  node,
  place,
  isSelected,
  options,
  searchResult,
  onPress,
  onReach,
}: NodeLabelProps) {
  const { id, label, device, status, type } = node;
  return (
    <button
      type="button"
      data-node={id}
      className={classNames(
        'tvx-node',
        status === 'OFFLINE' && 'tvx-node-offline',
        searchResult === 'NO_RESULT' && 'tvx-search-no-result',
      )}
      style={{ left: place.x, top: place.y }}
      aria-pressed={isSelected}
      // The map itself takes presses with a pointer: it knows whether they become a movement.
      onClick={({ detail }) => detail === 0 && onPress(id)}
      onFocus={({ target }) => target.matches(':focus-visible') && onReach(id)}
    >
      {device && <NodeBadges device={device} />}
      <span className="tvx-node__words">
        <span className="tvx-label">
          <span title={label}>{label}</span>
          {options.highlight_alerted_devices && device?.isAlerted && (
            <Mark name="ALERTED" icon="alert" />
          )}
          {options.highlight_important_devices && device?.isImportant && (
            <Mark name="IMPORTANT" icon="important-device" />
          )}
        </span>
        {type === 'INTERNET' && <InternetSpeed />}
        {status === 'OFFLINE' && type === 'CLUSTER' && (
          <small>{translate('NETWORK_TOPOLOGY.ALL_OFFLINE')}</small>
        )}
        {device && <DeviceWords device={device} />}
      </span>
    </button>
  );
}

/**
 * The absent case is taken out, as the label tests for a device before drawing the parts that need
 * one.
 */
type Device = NonNullable<MapNode['device']>;

function DeviceWords({ device }: { device: Device }) {
  const { isOnline, last_seen, ip, vendor } = device;
  // An offline device shows when it was last seen in place of its IP address. If that time is
  // missing, it gets the same line as an online one.
  if (!isOnline && last_seen) {
    return (
      <small className="tvx-last-seen">
        {translate('NETWORK_TOPOLOGY.LAST_SEEN_ON')}
        <br />
        {last_seen}
        <br />
        {vendor}
      </small>
    );
  }
  // Empty parts are dropped before joining, so a device without a vendor shows its address alone,
  // with no separator after it.
  return <small>{[ip, vendor].filter(Boolean).join(' · ')}</small>;
}

function Mark({
  name,
  icon,
}: {
  /**
   * Also the end of the text key, so another name needs a text under NETWORK_TOPOLOGY.
   */
  name: 'ALERTED' | 'IMPORTANT';
  icon: 'alert' | 'important-device';
}) {
  return <SvgIcon iconName={icon} size={1} aria-label={translate(`NETWORK_TOPOLOGY.${name}`)} />;
}

/** Marks at the upper corner of the icon. */
function NodeBadges({
  device: { isLocked, poeOrRebootable, countStatusChange },
}: {
  device: Device;
}) {
  // The badge stops at 99 while its title keeps the full number: 250 changes show 99, with 250 in
  // the title. The explicit comparison with 0 below matters, since React would print a bare 0.
  const count = Math.min(countStatusChange, 99);
  const changes = translate('NETWORK_TOPOLOGY.STATUS_CHANGES', { count: countStatusChange });
  return (
    <span className="tvx-node__badges">
      {isLocked && (
        <span title={translate('NETWORK_TOPOLOGY.LOCKED')}>
          <SvgIcon iconName="node-locked" size={1} />
        </span>
      )}
      {poeOrRebootable && (
        <span title={translate('NETWORK_TOPOLOGY.POWER')}>
          <SvgIcon iconName="node-power" size={1} />
        </span>
      )}
      {count > 0 && (
        <span className="tvx-node__changes" title={changes}>
          {count}
        </span>
      )}
    </span>
  );
}
