/*
 * Draws one event as a list item with its icon, label and time, and a button for those that have
 * more to tell. `historyKinds` decides the words and the look, `popups` whether there is a button;
 * both are looked up by the event's name.
 */
import { LayeredIcon } from '@/kit/LayeredIcon';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { SvgIcon } from '@/kit/SvgIcon';
import { dateText, formatInTimezone } from '@/platform/dates';
import type { DeviceEvent } from '@/requests/devices/deviceMonitoringHandlers';
import { ChangeIpPopup } from './ChangeIpPopup';
import { translate } from './history.texts';
import { historyKinds } from './historyKinds';
import { IpConflictPopup } from './IpConflictPopup';

/**
 * Both popups take the same props, so the row needs no case for either. A resolved conflict has no
 * entry and gets no button.
 */
const popups: Readonly<Record<string, typeof ChangeIpPopup>> = {
  IP_CHANGE: ChangeIpPopup,
  IP_CONFLICT_DETECTION: IpConflictPopup,
};

interface HistoryEventRowProps {
  event: DeviceEvent;
  /** Of the site: people there read the same time off the wall. */
  timezone: string | undefined;
}

export function HistoryEventRow({ event, timezone }: HistoryEventRowProps) {
  const { open } = usePopupManager();
  // Undefined for an event without an entry: the row then shows its time alone, with no icon,
  // label or modifier class.
  const kind = historyKinds[event.event];
  const DetailsPopup = popups[event.event];
  return (
    <li className={kind && `tvx-history-list__event--${kind.look}`}>
      <span className="tvx-history-list__icon">
        {kind && <LayeredIcon icons={kind.icons} size="very-small" />}
      </span>
      <div>
        {kind && <strong>{translate(kind.label)}</strong>}
        <time dateTime={event.timestamp}>
          {dateText(event.timestamp, timezone)}{' '}
          <b>{formatInTimezone(event.timestamp, timezone, 'hh:mm A')}</b>{' '}
          {formatInTimezone(event.timestamp, timezone, '(z)')}
        </time>
      </div>
      {DetailsPopup && (
        <button
          type="button"
          aria-label={translate('DEVICE.DETAILS.HISTORY.MORE')}
          onClick={() => open(DetailsPopup, { event })}
        >
          <SvgIcon iconName="unknown" size={2} />
        </button>
      )}
    </li>
  );
}
