/*
 * Lets a person pick a device type, as a required field that both popups for adding share.
 */
import { typeGroups } from '@/devices/actions/typeGroups';
import { Field } from '@/kit/form/Field';
import { Select } from '@/kit/select/Select';
import { translate } from './extendedMonitoring.texts';

/**
 * The id stays text here, as the form keeps it; the popups turn it into a number.
 */
interface TypeFieldProps {
  value: string;
  onChange: (type: string) => void;
}

export function TypeField(props: TypeFieldProps) {
  return (
    <Field label={translate('DEVICE.EXTEND_MONITORING.FORM.TYPE')} required {...props}>
      {(control) => (
        <Select
          groups={typeGroups()}
          filterPlaceholder={translate('DEVICE.EXTEND_MONITORING.FORM.SEARCH_TYPES')}
          {...control}
        />
      )}
    </Field>
  );
}
