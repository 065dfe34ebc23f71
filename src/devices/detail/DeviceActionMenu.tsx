/*
 * Shows the menu of a device as a modal layer, built from the actions registered in the
 * deviceActions slot. The menu filters them for the device, describe reduces each to plain display
 * values, and ActionItem draws it as a toggle or a button. A click goes back through runAction by
 * id, together with the device host.
 */
import { useState } from 'react';
import type { Device } from '@/domain/devices/Device';
import { classNames } from '@/kit/htmlEnhancer';
import { ModalLayer } from '@/kit/layers/ModalLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { Toggle } from '@/kit/Toggle';
import { slot } from '@/platform/feature';
import { useDevice, useDeviceHost } from './DeviceHost';
import { translate } from './detail.texts';
import type { DeviceAction } from './deviceParts';
import { labelOf, runAction } from './possibleActions';
import './DeviceActionMenu.css';

/**
 * The order of this list is the order on screen; an action whose group is not in it would not be
 * drawn.
 */
const groups: readonly DeviceAction['group'][] = ['switch', 'now', 'setting', 'removal'];

/** All that can be done with the device: switches first, then what acts at once, deleting last. */
export function DeviceActionMenu({ onClose }: { onClose: () => void }) {
  // Rights, hints and switch states are worked out inside the selector, from the device it is
  // given.
  const device = useDevice((device) => ({
    name: device.enriched_name,
    actions: slot('deviceActions')
      .filter(({ isShown }) => isShown(device))
      .map((action) => describe(action, device)),
  }));
  if (!device) return null;
  return (
    <ModalLayer
      show
      onHide={onClose}
      aria-label={translate('DEVICE.DETAILS.MORE_ACTIONS')}
      className="tvx-device-menu"
    >
      <header>
        <h2>{device.name}</h2>
        <button type="button" aria-label={translate('CLOSE')} onClick={onClose}>
          <SvgIcon iconName="close" />
        </button>
      </header>
      {groups.map((group) => {
        // A group without actions gives false, so no empty list is drawn.
        const actions = device.actions.filter((action) => action.group === group);
        return (
          actions.length > 0 && (
            <ul key={group}>
              {actions.map((action) => (
                <li key={action.id}>
                  <ActionItem {...action} onClose={onClose} />
                </li>
              ))}
            </ul>
          )
        );
      })}
    </ModalLayer>
  );
}

function describe(action: DeviceAction, device: Device) {
  const { id, icon, group } = action;
  // True means allowed, and so does an action without a right check. Any other value is the key of
  // a text that says why not.
  const right = action.right?.(device) ?? true;
  const hint = action.hint?.(device);
  const isSetting = group === 'setting';
  // A blocked action shows the reason in its note instead of the hint. A setting that is allowed
  // has no note, because its hint already stands as the value.
  return {
    id,
    icon,
    label: labelOf(action, device),
    group,
    isPossible: right === true,
    // A setting keeps its value in sight, also when it can't be changed.
    value: isSetting ? hint : undefined,
    note: right === true ? !isSetting && hint : translate(right),
    isOn: action.isOn?.(device),
  };
}

type ActionItemProps = ReturnType<typeof describe> & { onClose: () => void };

function ActionItem({
  id,
  icon,
  label,
  group,
  value,
  note,
  isPossible,
  isOn = false,
  onClose,
}: ActionItemProps) {
  const host = useDeviceHost();
  // The position a switch is moving to, undefined while nothing runs. False is a real position
  // here, hence the checks against undefined instead of for truth.
  const [wanted, setWanted] = useState<boolean>();

  async function run(next?: boolean) {
    // Everything but a switch closes the menu before it runs, so that a dialog or page it opens is
    // not covered.
    if (group !== 'switch') {
      onClose();
      runAction(id, host);
      return;
    }
    // The toggle shows the wanted position as loading until the action is done, then follows the
    // device again.
    setWanted(next);
    await runAction(id, host, next);
    setWanted(undefined);
  }

  const texts = (
    <>
      <SvgIcon iconName={icon} />
      <span>
        {label}
        {note && <small>{note}</small>}
      </span>
    </>
  );
  if (group === 'switch') {
    return (
      // biome-ignore lint/a11y/noLabelWithoutControl: the switch is inside
      <label className="tvx-device-menu__item">
        {texts}
        <Toggle
          checked={wanted ?? isOn}
          loading={wanted !== undefined}
          disabled={!isPossible}
          onChange={({ target }) => void run(target.checked)}
        />
      </label>
    );
  }
  // Marked with aria-disabled instead of disabled, so the button can still be focused and its note
  // read. The click handler therefore has to check isPossible itself.
  return (
    <button
      type="button"
      className={classNames(
        'tvx-device-menu__item',
        group === 'removal' && 'tvx-device-menu__item--removal',
      )}
      aria-disabled={!isPossible || undefined}
      onClick={() => isPossible && void run()}
    >
      {texts}
      {group === 'setting' && (
        <>
          <output>{value}</output>
          <SvgIcon iconName="chevron-right" />
        </>
      )}
    </button>
  );
}
