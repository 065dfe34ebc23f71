/*
 * Brings devices, device groups and the caller's own things into the one shape that ElementRow
 * takes as props. contentOf decides by class, so an element must be a real instance: a plain copy
 * of a Device would pass through as a custom one.
 */
import { Device } from '@/domain/devices/Device';
import { DeviceGroup } from '@/domain/devices/DeviceGroup';
import type { IconName } from '@/kit/SvgIcon';
import type { ElementRowProps } from './ElementRow';

/** Something of the caller's own in a list of devices. */
export interface CustomElement
  extends Pick<ElementRowProps, 'name' | 'subTitle' | 'icon' | 'picture' | 'isOnline'> {
  id: number;
}

export type ListElement = Device | DeviceGroup | CustomElement;

export interface ElementContent extends ElementRowProps {
  /**
   * A number for devices and custom things, but a device group brings its own id, which can be a
   * string.
   */
  id: number | string;
}

/** What a row shows of an element. */
export function contentOf(element: ListElement): ElementContent {
  if (element instanceof Device) {
    return {
      id: element.id,
      name: element.enriched_name,
      subTitle: [element.typeLabel, element.computed_location].filter(Boolean).join(' · '),
      icon: element.icon as IconName,
      isOnline: element.isOnline,
      isUnreachable: element.isUnreachable,
      isJammed: element.is_jammed,
      isSupported: element.keyed_tags?.dealer === 'supported',
      isRebootable: element.isRebootable,
      lastChangeTime: element.last_status_change,
    };
  }
  if (element instanceof DeviceGroup) {
    const { id, name, picture, type, isOnline } = element;
    return { id, name, picture, groupType: type, isOnline };
  }
  // Already has the fields of a row and is returned as the same object, not a copy.
  return element;
}
