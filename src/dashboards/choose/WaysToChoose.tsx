/*
 * Draws two radio buttons, one for picking rows by hand and one for a saved filter, and reports a
 * click as a boolean. It keeps no state: the parent holds isPicked and has to pass the new value
 * back before the other button shows as checked.
 */
import { Radio } from '@/kit/Radio';
import type { MonitoredEntity } from '@/requests/dashboards/widgetRecord';
import { translate } from './choose.texts';
import './WaysToChoose.css';

interface WaysToChooseProps {
  entity: MonitoredEntity;
  /** By hand, not by a saved filter. */
  isPicked: boolean;
  onChange: (isPicked: boolean) => void;
}

export function WaysToChoose({ entity, isPicked, onChange }: WaysToChooseProps) {
  // The keys have the entity in the plural, so DEVICE gives MANAGE_DEVICES and AGENT gives
  // MANAGE_AGENTS. The const assertion keeps the literal type instead of widening it to string.
  const texts = `MONITORING_DASHBOARDS.MANAGE_${entity}S` as const;
  const ways = [
    {
      id: 'HIDDEN',
      title: translate(`${texts}.MANUALLY_SELECTION.TITLE`),
      description: translate(`${texts}.MANUALLY_SELECTION.DESCRIPTION`),
    },
    {
      id: 'VISIBLE',
      title: translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.CUSTOM_FILTER_SELECTION.TITLE'),
      description: translate(`${texts}.CUSTOM_FILTER_SELECTION.DESCRIPTION`),
    },
  ];
  return (
    <div className="tvx-ways" data-testid="CustomFilterVisibilitySelection">
      {ways.map(({ id, title, description }) => (
        <label key={id} htmlFor={`radio-${id}`} data-testid={`customFilterSelection-${id}`}>
          <Radio
            id={`radio-${id}`}
            name="way-to-choose"
            checked={isPicked === (id === 'HIDDEN')}
            onChange={() => onChange(id === 'HIDDEN')}
          />
          <span>
            <b>{title}</b>
            <small>{description}</small>
          </span>
        </label>
      ))}
    </div>
  );
}
