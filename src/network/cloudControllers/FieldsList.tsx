import { Badge } from '@/kit/Badge';

interface FieldsListProps {
  label: string;
  fields: readonly { name: string; description?: string }[];
  /** "network" or "site". */
  fieldType: string;
}

/** What of the other side belongs to the site. */
export function FieldsList({ label, fields, fieldType }: FieldsListProps) {
  return (
    <div className="tvx-cloud-fields" data-testid={`${fieldType}-list`}>
      <small data-testid={`${fieldType}s-label`}>{label}</small>
      {fields.map(({ name, description }) => (
        <Badge key={name} data-testid={`${fieldType}-name`}>
          {description || name}
        </Badge>
      ))}
    </div>
  );
}
