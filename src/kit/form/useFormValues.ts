import { useEffect, useRef, useState } from 'react';
import { isSilence } from '@/api/failure';
import { ChangedMeanwhile } from '@/api/meanwhile';
import { sameValues } from '@/platform/live';
import { translate } from '../kit.texts';
import { changedFields } from './changedFields';
import { draftOf } from './drafts';

interface FormOptions<Values> {
  /** What is stored by now, where it is asked again: what nobody has touched here follows it. */
  latest?: Values;
  /** What untouched fields show in place of what is stored. */
  shows?: Partial<Values>;
  /** Fields that mean something only together, such as an address and its mask. */
  asOne?: readonly (keyof Values)[];
  /** A name for what is typed: whoever leaves the form and comes back finds it again. */
  draft?: string;
}

/**
 * What a form edits. `field('email')` gives a `Field` its value and takes in what is typed:
 *
 *   const { values, field, sendChanges } = useFormValues(() => toSiteForm(site));
 *   <Form onSubmit={() => sendChanges(toSiteRecord, (changes) => editSite(site.id, changes))}>
 *     <Field label="E-mail" {...field('email')}>
 *
 * Where colleagues may edit the same record, it is read right before it is written, and given to
 * `compare`: that stops the write if it would undo what the person has not seen.
 */
export function useFormValues<Values extends object>(
  start: Values | (() => Values),
  { latest, shows, asOne = [], draft }: FormOptions<Values> = {},
) {
  type Fields = Partial<Values>;
  const [place] = useState(() => draftOf<Values>(draft));
  const [saved, setSaved] = useState(start);
  const [known, setKnown] = useState(latest);
  const [typed, setTyped] = useState<Fields>(() => place.read().typed);
  const [storedSince, setStoredSince] = useState<Fields>({});
  // Sent without an answer: nobody knows whether this is stored or what was there before.
  const [unsure, setUnsure] = useState<Fields>({});
  const isSending = useRef(false);

  const edited: Values = { ...saved, ...typed };
  const values: Values = { ...saved, ...shows, ...typed };
  const changes: Fields = {
    ...changedFields(saved, edited),
    ...changedFields<Fields>(unsure, pick<Fields>(edited, Object.keys(unsure))),
  };
  useEffect(() => place.keep({ typed: changes }));
  const keepTypedOver = (fields: Fields) =>
    place.keep({ typedOver: { ...place.read().typedOver, ...fields } });

  if (latest && !sameValues(latest, known)) {
    // What the service knows as before may be older than what was just saved here.
    const next = { ...saved, ...(known ? changedFields(known, latest) : latest) };
    setKnown(latest);
    setSaved(next);
    setUnsure({});
    setTyped(changedFields<Fields>(changedFields(next, saved), typed));
  }

  /** `textOf` is for values that are no text: it says what a colleague has stored in place of them. */
  const field = <Name extends keyof Values>(
    name: Name,
    textOf: (value: Values[Name]) => string = String,
  ) => ({
    value: values[name],
    onChange(value: Values[Name]) {
      if (!(name in changes)) keepTypedOver(pick(saved, [name]));
      setTyped((before) => {
        const next = { ...before, [name]: value };
        // What a field only shows is not stored yet: whoever types it wants to store it.
        return {
          ...changedFields<Fields>(saved, next),
          ...changedFields<Fields>({ ...saved, ...shows }, next),
        };
      });
    },
    ...(name in storedSince && {
      refusal: translate('KIT.STORED_NOW', { text: textOf(storedSince[name] as Values[Name]) }),
    }),
  });

  /**
   * Throws if another value is stored than the person began to change. Its field then says what is stored,
   * so the next try may replace that. Without `written` all fields are one value. `toSent` gives what the
   * service gets of them: what is the same there, such as a text without its blanks, is no news.
   */
  function compare(
    stored: Values,
    written: Fields = edited,
    toSent: (values: Values) => object = (same) => same,
  ): void {
    const meant = { ...(asOne.some((name) => name in written) && pick(edited, asOne)), ...written };
    const known: Values = { ...saved, ...place.read().typedOver };
    const read = pick(stored, Object.keys(meant));
    const news = changedFields<Fields>(meant, changedFields(known, read));
    const now = { ...known, ...read };
    const isSeen = (name: string) =>
      sameValues(toSent({ ...now, ...pick(known, [name]) }), toSent(now));
    const unseen = pick(
      news,
      Object.keys(news).filter((name) => !isSeen(name)),
    );
    if (Object.keys(unseen).length === 0) return;
    keepTypedOver(unseen);
    setSaved((now) => ({ ...now, ...unseen }));
    setTyped((now) => ({ ...meant, ...now }));
    setStoredSince(unseen);
    throw new ChangedMeanwhile(`Changed since: ${Object.keys(unseen).join(', ')}`);
  }

  /**
   * Sends only what differs from how the form opened, in the shape that the service takes. The rest may
   * have been changed by a colleague since. Without a difference nothing is sent.
   */
  async function sendChanges<Sent extends object>(
    toSent: (values: Values) => Sent,
    send: (changes: Partial<Sent>, compare: (stored: Values) => void) => Promise<unknown>,
  ): Promise<void> {
    const sent = {
      ...changedFields(toSent(saved), toSent(edited)),
      ...changedFields(toSent({ ...saved, ...unsure }), toSent(edited)),
    };
    isSending.current = true;
    try {
      if (Object.keys(sent).length > 0) {
        await send(sent, (stored) => compare(stored, changes, toSent));
      }
    } catch (error) {
      if (isSilence(error)) setUnsure(changes);
      throw error;
    } finally {
      isSending.current = false;
    }
    setSaved((now) => ({ ...now, ...changes }));
    setTyped(changedFields<Fields>({ ...edited, ...shows }, typed));
    setStoredSince({});
    setUnsure({});
    // The form may have closed meanwhile, or be open anew with more.
    place.keep({ typed: changedFields<Fields>(changes, place.read().typed) });
    keepTypedOver(changes);
  }

  return {
    values,
    setValues: (next: Values) => setTyped(changedFields({ ...saved, ...shows }, next)),
    field,
    compare,
    sendChanges,
    /** How many fields wait to be saved. */
    changeCount: Object.keys(changes).length,
    discardChanges() {
      setTyped(changedFields<Fields>(changes, typed));
      setStoredSince({});
      setUnsure({});
      // The form may close with it. What is being sent may be refused yet.
      if (!isSending.current) place.keep({ typed: {} });
    },
  };
}

const pick = <Fields extends object>(fields: Fields, names: readonly PropertyKey[]) =>
  Object.fromEntries(
    Object.entries(fields).filter(([name]) => names.includes(name)),
  ) as Partial<Fields>;
