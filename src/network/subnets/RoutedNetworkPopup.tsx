/*
 * Shows one form for adding a subnet and for changing one; whether `subnet` is given decides
 * which. toForm turns the record into field values, toSubnet turns them back, and the result goes
 * to addSubnet or editSubnet. Removal takes another path, through askToRemoveSubnet, which asks,
 * deletes and reports back whether the form may close.
 */
import type { RoutedSubnet } from '@/domain/sites/agentState';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { TickField } from '@/kit/form/TickField';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { Select } from '@/kit/select/Select';
import { askToRemoveSubnet } from './askToRemoveSubnet';
import { addSubnet, editSubnet } from './changeSubnets';
import { siteSubnets } from './siteSubnets';
import { addressProblem, maskGroups, toForm, toSubnet } from './subnetForm';
import { translate } from './subnets.texts';

interface RoutedNetworkPopupProps extends OpenedProps {
  agentId: number;
  /** The one to change; without it a new one is added. */
  subnet?: RoutedSubnet;
}

export function RoutedNetworkPopup({
  agentId,
  subnet,
  show,
  onCloseClick,
}: RoutedNetworkPopupProps) {
  const { values, field, sendChanges } = useFormValues(() => toForm(subnet), {
    asOne: ['address', 'mask'],
  });

  // An edit hands over only the changes, with a callback that brings the freshly read record into
  // the shape of the form before it is compared. An addition sends all values, as there is no
  // stored record to merge them into.
  const save = () =>
    subnet
      ? sendChanges(toSubnet, (changes, compare) =>
          editSubnet(agentId, subnet.id, changes, (stored) => compare(toForm(stored))),
        )
      : addSubnet(agentId, toSubnet(values));
  async function remove(known: RoutedSubnet) {
    // False means that the person declined or that the deletion did not succeed; the form then
    // stays open.
    if (await askToRemoveSubnet(agentId, known)) onCloseClick();
  }

  // The title uses the stored name and not the one being typed, so it stays the same during an
  // edit.
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="gateway"
      title={
        subnet?.name ?? translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.ADD_EXTERNAL_SUBNET')
      }
      submitText={translateKit(subnet ? 'KIT.SAVE' : 'KIT.ADD')}
      onSubmit={save}
      failed="DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.NOT_SAVED"
      renews={[siteSubnets(agentId)]}
      remove={
        subnet && (
          <Button variant="negative" onClick={() => void remove(subnet)}>
            {translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.REMOVE')}
          </Button>
        )
      }
    >
      <Field
        label={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.NAME')}
        required
        {...field('name')}
      >
        {(control) => <Input autoFocus autoComplete="off" {...control} />}
      </Field>
      <Field
        label={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADDRESS')}
        hint={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADDRESS_HINT')}
        required
        problem={addressProblem(values)}
        {...field('address')}
      >
        {/* Decimal keys have a comma in place of the point in much of the world. */}
        {(control) => <Input inputMode="url" autoComplete="off" {...control} />}
      </Field>
      <Field
        label={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.MASK')}
        required
        {...field('mask')}
      >
        {(control) => <Select groups={maskGroups} {...control} />}
      </Field>
      <TickField
        label={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADVANCED')}
        hint={
          <>
            {translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADVANCED_HINT')}{' '}
            <UserGuideLink
              link={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADVANCED_SCAN_URL')}
              text={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADVANCED_MORE')}
            />
          </>
        }
        {...field('isAdvanced')}
      />
    </FormPopup>
  );
}
