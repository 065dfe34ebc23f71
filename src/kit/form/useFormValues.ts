import { useState } from 'react';

/**
 * What a form edits. `field('email')` gives a `Field` its value and takes in what is typed:
 *
 *   const { values, field } = useFormValues(() => toSiteForm(site));
 *   <Field label="E-mail" {...field('email')}>
 */
export function useFormValues<Values extends object>(start: Values | (() => Values)) {
  const [values, setValues] = useState(start);
  const field = <Name extends keyof Values>(name: Name) => ({
    value: values[name],
    onChange: (value: Values[Name]) => setValues((before) => ({ ...before, [name]: value })),
  });
  return { values, setValues, field };
}
