/*
 * Asks where a saved filter is in use and sums that up in one sentence, with a button that lists
 * the places by name. Tables and alerts are counted apart, and the sentence names only the kinds
 * that there are.
 */
import { useAnswer } from '@/api/useAnswer';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { type CustomFilter, customFilterUsage } from '@/requests/search/customFilters';
import { translate } from './savedFilters.texts';
import './FilterUsage.css';

/** Warns of what changes together with a saved filter; nothing for one that only people choose. */
export function FilterUsage({
  filter: { id, name },
}: {
  filter: Pick<CustomFilter, 'id' | 'name'>;
}) {
  const { answer, hasFailed } = useAnswer(customFilterUsage(id));
  if (hasFailed) return <p>{translate('CUSTOM_FILTERS.USAGE.UNKNOWN')}</p>;
  // Without an answer both lists are empty, so nothing is drawn until it is known that the filter
  // is in use.
  const { monitoringTables = [], monitoringProfiles = [] } = answer ?? {};
  // This is `false` rather than a text when there are none. With two tables and no alerts,
  // `places` becomes the text for the tables alone; with both, the two texts are joined.
  const tables =
    monitoringTables.length > 0 &&
    translate('CUSTOM_FILTERS.USAGE.TABLES', { count: monitoringTables.length });
  const alerts =
    monitoringProfiles.length > 0 &&
    translate('CUSTOM_FILTERS.USAGE.ALERTS', { count: monitoringProfiles.length });
  if (!tables && !alerts) return null;
  const places =
    tables && alerts
      ? translate('CUSTOM_FILTERS.USAGE.AND', { tables, alerts })
      : tables || alerts || '';
  // The popup lists tables first, then alerts. Its keys join id and name, as an id alone could
  // occur in both lists.
  const show = () =>
    void inject('tvxPopup').alert({
      title: translate('CUSTOM_FILTERS.USAGE.TITLE', { name }),
      contentTemplate: (
        <ul>
          {[...monitoringTables, ...monitoringProfiles].map((place) => (
            <li key={`${place.id} ${place.name}`}>{place.name}</li>
          ))}
        </ul>
      ),
    });
  return (
    <p className="tvx-filter-usage">
      <SvgIcon iconName="alert" size={1} />
      <span>{translate('CUSTOM_FILTERS.USAGE.IN_USE', { places })}</span>
      <Button type="navigation" height="small" variant="positive" onClick={show}>
        {translate('CUSTOM_FILTERS.USAGE.SHOW')}
      </Button>
    </p>
  );
}
