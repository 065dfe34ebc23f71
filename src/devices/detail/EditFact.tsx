import { useDevice, useDeviceHost } from './DeviceHost';
import type { DeviceAction, DeviceFact } from './deviceParts';
import { EditButton } from './EditButton';
import { labelOf, possibleActions, runAction } from './possibleActions';

interface Editor extends Pick<DeviceAction, 'id'> {
  label: string;
  /** For an editor that is a switch: its present state, which a press turns over. */
  isOn: boolean | undefined;
}

/** The editors that the person may use, by the fact that they change. */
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
  /** There is no value yet. */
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
