/*
 * Opens a popup that sets how long a device may be silent before it counts as offline, or puts it
 * back under the usual rule. The device is turned into a rule of text values once, at opening; the
 * popup edits those values and hands them back on submit. The popup never touches the device: it
 * gets a name, a rule, a hint and a callback, and the callback does the saving.
 */
import '@/components/forms.texts';
import type { Device } from '@/domain/devices/Device';
import { Box } from '@/kit/Box';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { TickField } from '@/kit/form/TickField';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { NumberInput } from '@/kit/NumberInput';
import { inject } from '@/platform/injector';
import { translate } from './actions.texts';
import {
  isLongEnough,
  isWhole,
  type OfflineRule,
  saveOfflineRule,
  toOfflineRule,
} from './offlineRule';

export function editOfflineRule(device: Device): void {
  openLayer(OfflineRulePopup, {
    name: device.enriched_name,
    rule: toOfflineRule(device),
    hint: translate('DEVICE.STATUS_SETTINGS.NOW', {
      time: device.defineStatusUpdateTime().status_time,
    }),
    // The message waits for the save to resolve. A rejection skips it and reaches the popup, which
    // carries the text for a failure.
    async onSave(rule: OfflineRule) {
      await saveOfflineRule(device, rule);
      inject('globalLoaderService').showSuccess(translate('DEVICE.STATUS_SETTINGS.SAVED'));
    },
  });
}

interface OfflineRulePopupProps extends OpenedProps {
  /** The name of the device. */
  name: string;
  rule: OfflineRule;
  /** What holds now, in words. */
  hint: string;
  onSave: (rule: OfflineRule) => Promise<unknown>;
}

export function OfflineRulePopup({ name, rule, hint, onSave, ...layer }: OfflineRulePopupProps) {
  const { values, field } = useFormValues(rule);
  // Gives undefined when there is nothing to complain about, which is what lets the checks below
  // be chained.
  const notWhole = (text: string) =>
    isWhole(text) ? undefined : translate('DEVICE.STATUS_SETTINGS.NOT_WHOLE');
  const hoursProblem = notWhole(values.hours);
  // The total is judged only once the hours are whole, so that one mistake is not reported under
  // both fields. With 0 hours and 1 minute the sum is 60 seconds, below the 120 needed, and the
  // text appears under the minutes. Minutes that are not whole also fail this check, but their own
  // problem is shown first.
  const tooShort =
    hoursProblem || isLongEnough(values)
      ? undefined
      : translate('DEVICE.STATUS_SETTINGS.TOO_SHORT');
  return (
    <FormPopup
      open={layer.show}
      onClose={() => layer.onCloseClick()}
      icon="offline-rule"
      title={translate('DEVICE.STATUS_SETTINGS.TITLE')}
      subTitle={name}
      submitText={translate('APPLY')}
      onSubmit={() => onSave(values)}
      failed="DEVICE.STATUS_SETTINGS.FAILED"
    >
      <TickField
        label={translate('DEVICE.STATUS_SETTINGS.CUSTOM')}
        hint={hint}
        {...field('isCustom')}
      />
      {values.isCustom && (
        <Box gap="md">
          <Field label={translate('TIME.HOURS')} problem={hoursProblem} {...field('hours')}>
            {(control) => <NumberInput inputMode="numeric" {...control} />}
          </Field>
          <Field
            label={translate('TIME.MINUTES')}
            problem={notWhole(values.minutes) ?? tooShort}
            {...field('minutes')}
          >
            {(control) => <NumberInput inputMode="numeric" {...control} />}
          </Field>
        </Box>
      )}
    </FormPopup>
  );
}
