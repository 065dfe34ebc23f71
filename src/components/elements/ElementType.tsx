import type { IconName } from '@/kit/SvgIcon';
import { Row } from '@/kit/select/Row';

interface ElementTypeProps {
  id: string;
  name: string;
  icon: IconName;
  /** The chosen type. */
  value?: string | undefined;
  onChange: (id: string) => void;
}

/** One of the types that a thing can have. */
export function ElementType({ id, name, icon, value, onChange }: ElementTypeProps) {
  return (
    <Row
      item={{ value: id, title: name, iconName: icon }}
      hasIcons
      name="element-type"
      selected={{ value }}
      setSelected={() => onChange(id)}
    />
  );
}
