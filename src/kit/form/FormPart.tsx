import type { ReactNode } from 'react';

/** Fields that belong together. Parts stand side by side where there is room. */
export function FormPart({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <fieldset className="tvx-form-part">
      {title && <legend>{title}</legend>}
      {children}
    </fieldset>
  );
}
