import type { Asker } from '../search/schema';
import type { Condition, Filtering } from '../search/select';

/** Lets nothing through. */
const NOTHING: Condition[][] = [[]];

/** What a saved filter selects, by its id; one that was deleted selects nothing any more. */
export function withSavedRule(
  { world, user }: Asker,
  filtering: Filtering,
  filterId?: number | null,
): Filtering {
  if (filterId == null) return filtering;
  const { savedFilters } = world.records;
  // Team members look at dashboards whose filters belong to their company.
  const saved = savedFilters.get(user.id).get(filterId);
  const rule = (saved ?? savedFilters.get(user.employer_id).get(filterId))?.rule_filter;
  const words = [filtering.text_match, rule?.text_match].filter(Boolean);
  return {
    fields: [...(filtering.fields ?? []), ...(rule ? (rule.fields ?? []) : NOTHING)],
    text_match: words.join(' '),
  };
}
