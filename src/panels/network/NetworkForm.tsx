import { useState } from 'react';
import { noteRestart } from '@/devices/actions/restarts';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { ipAddressProblem, subnetMaskProblem } from '@/kit/form/networkProblems';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import type { OutletNetwork } from '@/requests/devices/deviceRecord';
import { translate } from '../panels.texts';
import { MODES, modeText, toConfiguration, toNetworkValues } from './networkValues';

const TEXTS = 'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL';
const UNTIL_RESTART = 1000;

interface EditedNetwork {
  title: string;
  /** The device whose address it is: it restarts with a new one. */
  deviceId: number;
  hostId: number;
  outletId: string;
  network: OutletNetwork | undefined;
  /** The device may also get its address from the network. */
  hasModes: boolean;
  onSaved: () => void;
}

/** Edits how something that is managed through an outlet gets its address. */
export function openNetworkForm(edited: EditedNetwork): void {
  openLayer(NetworkForm, edited);
}

function NetworkForm(props: EditedNetwork & OpenedProps) {
  const { title, deviceId, hostId, outletId, network, hasModes, onSaved, show, onCloseClick } =
    props;
  const [opened] = useState(() => toNetworkValues(network));
  const { values, field, compare } = useFormValues(opened);
  const [stage, setStage] = useState<TextKey>();
  const isFixed = !hasModes || values.mode === 'static';

  async function save() {
    setStage(`${TEXTS}.SAVING_NETWORK_CONFIGURATION`);
    const settled = new AbortController();
    // A controller restarts with its new address before it answers.
    const tellRestart = () => setStage(`${TEXTS}.DEVICE_REBOOTING`);
    if (!hasModes) runAfter(UNTIL_RESTART, tellRestart, settled.signal);
    try {
      const { fetchOutlets, performOutletNetworkConfiguration } = inject('outletService');
      const stored = toNetworkValues((await fetchOutlets(hostId))[outletId]?.details?.network);
      // An address that nobody has chosen may change by itself.
      const isChosen = !hasModes || stored.mode === 'static';
      const toSent = (network: typeof opened) => toConfiguration(network, hasModes);
      compare(isChosen ? stored : { ...opened, mode: stored.mode }, values, toSent);
      await performOutletNetworkConfiguration(hostId, outletId, toSent(values));
      inject('globalLoaderService').showSuccess(translate(`${TEXTS}.NETWORK_CONFIGURATION_SAVED`));
      noteRestart([{ id: deviceId }]);
      onSaved();
    } finally {
      settled.abort();
      setStage(undefined);
    }
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={title}
      submitText={translate('KIT.SAVE')}
      asks={isSure}
      onSubmit={save}
      failed="PANELS.NETWORK.NOT_SAVED"
    >
      {hasModes && (
        <Field label={translate('PANELS.NETWORK.MODE')} required {...field('mode', modeText)}>
          {(control) => (
            <RadioGroup
              options={MODES.map((value) => ({ value, title: modeText(value) }))}
              {...control}
            />
          )}
        </Field>
      )}
      {isFixed && (
        <>
          <Field
            label={translate('IP_ADDRESS')}
            required
            problem={ipAddressProblem(values.address)}
            {...field('address')}
          >
            {(control) => <Input autoComplete="off" {...control} />}
          </Field>
          <Field
            label={translate('PANELS.NETWORK.SUBNET_MASK')}
            required
            problem={subnetMaskProblem(values.subnetMask)}
            {...field('subnetMask')}
          >
            {(control) => <Input autoComplete="off" {...control} />}
          </Field>
          <Field
            label={translate('PANELS.NETWORK.GATEWAY')}
            required
            problem={ipAddressProblem(values.gateway)}
            {...field('gateway')}
          >
            {(control) => <Input autoComplete="off" {...control} />}
          </Field>
        </>
      )}
      {stage && <p role="status">{translate(stage)}</p>}
    </FormPopup>
  );
}

const isSure = async (): Promise<boolean> =>
  (await tvxPopup.confirm({
    forceOpening: true,
    type: 'negative',
    iconClass: 'notice2',
    title: translate(`${TEXTS}.SAVE_WARNING_MODAL.TITLE`),
    subTitle: translate(`${TEXTS}.SAVE_WARNING_MODAL.SUBTITLE`),
    okText: translate('OK_GOT_IT'),
    okType: 'tvx-destructive',
  })) === true;
