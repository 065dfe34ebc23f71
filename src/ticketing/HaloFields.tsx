/*
 * Shows the fields that HaloPSA defines for its tickets, each as a select. The fields and their
 * first values come from the set-up parameters, and what is chosen goes into custom_fields of the
 * connection. Selects know only text while HaloPSA's values may be numbers, so each value is
 * turned into text for display and looked up again on a change.
 */
import { soundRecords } from '@/api/soundRecords';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Field } from '@/kit/form/Field';
import { Select } from '@/kit/select/Select';
import { setupParameters } from './setupParameters';
import { translate } from './ticketing.texts';
import type { OwnFieldsProps } from './ticketSystem';

interface HaloField {
  id: string;
  label: string;
  /**
   * Null or missing leaves a select with its default option alone.
   */
  choices?: { value: string | number; label: string }[] | null;
}

const FIELDS = 'The fields of HaloPSA';

/** What HaloPSA wants to know of each ticket; it takes them without, too. */
export function HaloFields({ connection, onChange }: OwnFieldsProps) {
  const reply = useAnswer(setupParameters('halopsa'));
  return (
    <Loaded reply={reply}>
      {({ custom_field_options, custom_fields = {} }) => {
        // The connection goes first, even with an empty object; the values in the answer count
        // only while it has no custom_fields. The copy keeps the original from being changed.
        const chosen = { ...((connection.custom_fields as object) ?? custom_fields) };
        // Checks the records before they are drawn; id and label are the members the lines below
        // can't do without.
        const fields = soundRecords(custom_field_options as HaloField[], FIELDS, ['id', 'label'], {
          label: 'text',
        });
        // A stored value that is no longer among the choices shows as the default option.
        return fields.map(({ id, label, choices }) => (
          <Field
            key={id}
            label={label}
            value={String(Reflect.get(chosen, id) ?? '')}
            onChange={(text) => {
              // HaloPSA gets it back as it told it, be it a number.
              const choice = choices?.find(({ value }) => String(value) === text);
              // All fields go up together, since the parent replaces custom_fields as a whole.
              // With {171: 1} stored, picking '2' finds the choice with the number 2 and gives
              // {171: 2}; the default option matches none and leaves undefined.
              onChange({ custom_fields: { ...chosen, [id]: choice?.value } });
            }}
          >
            {({ value, ...control }) => (
              <Select
                {...control}
                value={choices?.some((choice) => String(choice.value) === value) ? value : ''}
                defaultOption={{
                  value: '',
                  title: translate(
                    'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.HALOPSA.FIELDS.FIELDS_TITLE',
                    { fieldType: label },
                  ),
                }}
                groups={[
                  {
                    key: id,
                    items: (choices ?? []).map((one) => ({
                      value: String(one.value),
                      title: one.label,
                    })),
                  },
                ]}
              />
            )}
          </Field>
        ));
      }}
    </Loaded>
  );
}
