import type { ReactNode } from 'react';

interface FormPartProps {
  title?: ReactNode;
  children: ReactNode;
  'data-testid'?: string;
}

/** Fields that belong together. Parts stand side by side where there is room. */
export function FormPart({ title, children, 'data-testid': testId }: FormPartProps) {
  return (
    <fieldset className="tvx-form-part" data-testid={testId}>
      {title && <legend>{title}</legend>}
      {children}
    </fieldset>
  );
}
