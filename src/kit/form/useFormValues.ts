import { useEffect, useState } from 'react';
import { sameValues } from '@/platform/live';
import { changedFields } from './changedFields';
import { keepDraft, readDraft } from './drafts';

/**
 * What a form edits. `field('email')` gives a `Field` its value and takes in what is typed:
 *
 *   const { values, field, sendChanges } = useFormValues(() => toSiteForm(site));
 *   <Form onSubmit={() => sendChanges(toSiteRecord, (changes) => editSite(site.id, changes))}>
 *     <Field label="E-mail" {...field('email')}>
 */
export function useFormValues<Values extends object>(
  start: Values | (() => Values),
  /** What the service knows by now, where it is asked again: what nobody has touched here follows it. */
  latest?: Values,
  /** A name for what is typed: whoever leaves the form and comes back finds it again. */
  draft?: string,
) {
  const [saved, setSaved] = useState(start);
  const [values, setValues] = useState<Values>(() => ({
    ...saved,
    ...(draft && readDraft(draft)),
  }));
  const [known, setKnown] = useState(latest);
  const changes = changedFields(saved, values);
  useEffect(() => {
    if (draft) keepDraft(draft, changes);
  });

  if (latest && !sameValues(latest, known)) {
    // What the service knows as before may be older than what was just saved here.
    const news = known ? changedFields(known, latest) : latest;
    setKnown(latest);
    setSaved({ ...saved, ...news });
    setValues({ ...values, ...news, ...changes });
  }

  const field = <Name extends keyof Values>(name: Name) => ({
    value: values[name],
    onChange: (value: Values[Name]) => setValues((before) => ({ ...before, [name]: value })),
  });

  /**
   * Sends only what differs from how the form opened, in the shape that the service takes. The rest may
   * have been changed by a colleague since. Without a difference nothing is sent.
   */
  async function sendChanges<Sent extends object>(
    toSent: (values: Values) => Sent,
    send: (changes: Partial<Sent>) => Promise<unknown>,
  ): Promise<void> {
    const changes = changedFields(toSent(saved), toSent(values));
    if (Object.keys(changes).length > 0) await send(changes);
    setSaved(values);
    // The form may have closed meanwhile.
    if (draft) keepDraft(draft, {});
  }

  return {
    values,
    setValues,
    field,
    sendChanges,
    /** How many fields wait to be saved. */
    changeCount: Object.keys(changes).length,
    discardChanges: () => setValues(saved),
  };
}
