import { useDevice, useDeviceHost } from './DeviceHost';
import type { DeviceAction, DeviceFact } from './deviceParts';
import { EditButton } from './EditButton';
import { labelOf, possibleActions, runAction } from './possibleActions';

interface Editor extends Pick<DeviceAction, 'id'> {
  label: string;
  /** Of a switch: a press turns it over. */
  isOn: boolean | undefined;
}

/** By the fact that they change. */
export function useEditors(): { [Fact in DeviceFact]?: Editor } | undefined {
  return useDevice((device) =>
    Object.fromEntries(
      possibleActions(device).flatMap((action) => {
        const { id, edits, isOn } = action;
        const label = labelOf(action, device);
        return edits ? [[edits, { id, label, isOn: isOn?.(device) }]] : [];
      }),
    ),
  );
}

interface EditFactProps {
  editor: Editor | undefined;
  /** Nothing stands beside it yet. */
  isEmpty?: boolean;
}

export function EditFact({ editor, isEmpty = false }: EditFactProps) {
  const host = useDeviceHost();
  if (!editor) return null;
  const { id, label, isOn } = editor;
  return (
    <EditButton
      label={label}
      isEmpty={isEmpty}
      onClick={() => void runAction(id, host, isOn === undefined ? undefined : !isOn)}
    />
  );
}
