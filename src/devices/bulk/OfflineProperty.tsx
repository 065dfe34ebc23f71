import { openLayer } from '@/kit/layers/openLayer';
import { translate as translateAction } from '../actions/actions.texts';
import { OfflineRulePopup } from '../actions/editOfflineRule';
import { isLongEnough, type OfflineRule, secondsOf } from '../actions/offlineRule';
import { translate } from './bulk.texts';
import { ColumnProperty } from './ColumnProperty';
import type { OfflineValue } from './deviceSettings';
import { useDeviceEdit } from './useDeviceEdit';

interface OfflinePropertyProps {
  deviceIds: readonly number[];
  value: OfflineValue | undefined;
}

/** After how long without an answer the selected devices count as offline. */
export function OfflineProperty({ deviceIds, value }: OfflinePropertyProps) {
  const { edit, isBusy } = useDeviceEdit(deviceIds);
  const what = translate('EDIT_COLUMN.STATUS_SETTINGS');

  function save(rule: OfflineRule) {
    // The time of a rule that is off can't be seen in the form: a short one must not hold it up.
    const grace_period = isLongEnough(rule) ? secondsOf(rule) : undefined;
    const input = { has_custom_offline: rule.isCustom, grace_period };
    return edit({ input, what, device_setting: 'Device Status Settings' });
  }

  function open({ rule, unique, label }: OfflineValue) {
    openLayer(OfflineRulePopup, {
      name: translate('EDIT_COLUMN.DEVICES', { count: deviceIds.length }),
      rule,
      hint: unique ? translateAction('DEVICE.STATUS_SETTINGS.NOW', { time: label }) : label,
      onSave: save,
    });
  }
  return (
    <ColumnProperty
      property={what}
      value={value}
      isBusy={isBusy}
      onEdit={() => value && open(value)}
    />
  );
}
