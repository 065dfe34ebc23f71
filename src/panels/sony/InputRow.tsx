import { inject } from '@/platform/injector';
import { openChoice } from '../controls/openChoice';
import { ValueRow } from '../controls/ValueRow';
import { translate } from '../panels.texts';
import type { Inputs } from './sonySettings';

interface InputRowProps {
  deviceId: number;
  inputs: Inputs;
  name: string;
  /** The title of the popup. */
  title: string;
  disabled: boolean;
}

/** What a zone or a screen plays. */
export function InputRow({ deviceId, inputs, name, title, disabled }: InputRowProps) {
  const { outletId, available, current } = inputs;
  return (
    <ValueRow
      name={name}
      value={current?.name ?? translate('UNKNOWN')}
      disabled={disabled}
      onClick={() =>
        openChoice({
          title,
          label: name,
          name: 'active_input',
          options: available.map(({ id, name }, place) => ({
            value: id,
            title: name,
            // Of two that are called the same only one can have it.
            ...(available.findIndex((input) => input.name === name) === place && {
              id: `radio-select-${name}`,
            }),
          })),
          value: current?.id,
          onChoose: (id) => inject('outletService').setOutletVideoInput(deviceId, outletId, id),
        })
      }
    />
  );
}
