/*
 * Warns that an alert has nothing to watch where it is shown, and on a click opens a popup with
 * the reason and the alert's events. The popup's text is one string joined by line breaks: the
 * description, an empty line, then one bulleted line for each event.
 */
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from './sharedAlerts.texts';
import './SharedAlertTag.css';

interface NothingToWatchProps {
  events: readonly string[];
  isDevice: boolean;
}

/** Says that none of an alert's events can happen where it is shown, and explains it on demand. */
export function NothingToWatch({ events, isDevice }: NothingToWatchProps) {
  const explain = () =>
    inject('tvxPopup').alert({
      popupId: 'tvx-no-monitored-events-popup',
      type: 'negative',
      title: translate('SHARED_ALERTS_MODULE.TILE.NO_MONITORED_EVENTS'),
      subTitle: [
        translate('SHARED_ALERTS_MODULE.TILE.NO_MONITORED_EVENTS_POPUP.DESCRIPTION', { isDevice }),
        '',
        ...events.map((event) => `• ${event}`),
      ].join('\n'),
      okText: translate('OK_BTN'),
      okType: 'neutral',
    });
  return (
    <button type="button" className="tvx-nothing-to-watch" onClick={() => void explain()}>
      <SvgIcon iconName="warning" size={1} />
      {translate('SHARED_ALERTS_MODULE.TILE.NO_MONITORED_EVENTS')}
    </button>
  );
}
