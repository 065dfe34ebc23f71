/*
 * Renders one site as a row: a checkbox, an icon, the name with notes beneath, the status, the
 * address and the customer. The row holds no selection of its own; a tick is reported through
 * `onSelectedCallback` and comes back as `isSelected`. While several sites are being selected the
 * name is a label for the checkbox, otherwise it is a link to the site. The search text marks
 * matches in the name, the notes and the customer, and `foundBy` adds fields that would otherwise
 * stay hidden although they matched.
 */
import { Address } from '@/components/Address';
import { StateLink } from '@/components/StateLink';
import { trackOnManage } from '@/devices/row/trackOnManage';
import { Checkbox } from '@/kit/Checkbox';
import { Highlighted } from '@/kit/Highlighted';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { fromNow } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { foundBy } from './foundBy';
import type { SiteRow } from './siteRow';
import { translate } from './sites.texts';
import '@/kit/Badge.css';
import '@/devices/row/DeviceColumns.css';
import '@/devices/row/DeviceRowItem.css';

interface SiteRowItemProps {
  site: SiteRow;
  searchText: string;
  isSelected: boolean;
  /** A touch on the row selects the site instead of opening it. */
  isMultipleSelectionActive: boolean;
  /**
   * Gets the new state of the box, not a request to flip it.
   */
  onSelectedCallback: (siteId: number, isSelected: boolean) => void;
}

const page = 'Agents';

/** One site that was found, in the columns of a list of devices. */
export function SiteRowItem({
  site,
  searchText,
  isSelected,
  isMultipleSelectionActive,
  onSelectedCallback,
}: SiteRowItemProps) {
  const { id, display_name: name, isOnline } = site;
  // The search text arrives as it was typed, so blanks around it are cut off before matches are
  // marked.
  const mark = (text: string) => <Highlighted text={text} search={searchText.trim()} />;
  // Empty parts are dropped before joining, so a site without an organization doesn't start with a
  // stray dot. With an organization and a match in the customer tag it reads like "Organization ·
  // Customer tag: C-77".
  const notes = [site.organization, ...foundBy(site, searchText)].filter(Boolean).join(' · ');
  // Ties the label around the name to the checkbox, so a press on the name ticks the box and runs
  // through `select` as well. It contains the site's id because many rows are on the page at once.
  const tickId = `site-${id}`;
  // Left without a suffix, as it stands right behind the word for offline or under the badge for
  // online.
  const since = useLive(() => fromNow(site.last_change, { withoutSuffix: true }));
  const className = 'tvx-device-row__name tvx-device-row__name--pressable';

  // Ticking and clearing are tracked as the same event; the callback alone tells them apart.
  function select(isTicked: boolean) {
    trackOnManage('MANAGE_SELECT_ITEM', { page });
    onSelectedCallback(id, isTicked);
  }

  return (
    <div
      className={classNames(
        'tvx-device-columns tvx-device-row',
        isSelected && 'tvx-device-row--selected',
      )}
    >
      <span className="tvx-device-columns__tick">
        <Checkbox
          id={tickId}
          aria-label={name}
          checked={isSelected}
          onChange={({ target }) => select(target.checked)}
        />
      </span>
      <SvgIcon iconName={site.icon} className="tvx-device-columns__icon tvx-device-row__icon" />
      <div className="tvx-device-columns__name" title={name}>
        {isMultipleSelectionActive ? (
          <label htmlFor={tickId} className={className}>
            {mark(name)}
          </label>
        ) : (
          <StateLink
            to="app.agent"
            params={{ agentId: id }}
            className={className}
            onFollow={() => trackOnManage('MANAGE_CLICK_RESULT', { page })}
          >
            {mark(name)}
          </StateLink>
        )}
        <small>
          {site.platform}
          {notes && ' · '}
          {mark(notes)}
        </small>
      </div>
      <span className="tvx-device-columns__status">
        {isOnline ? (
          <>
            <span className="tvx-badge badge--success tvx-device-status--online">
              {translate('KIT.ONLINE')}
            </span>
            <small>{since}</small>
          </>
        ) : (
          <span className="tvx-badge badge--negative tvx-device-status--offline">
            {`${translate('KIT.OFFLINE')} ${since}`}
          </span>
        )}
      </span>
      <span className="tvx-device-columns__address">
        <Address address={site.ip_address} />
      </span>
      <span className="tvx-device-columns__location" title={site.customer}>
        {mark(site.customer)}
      </span>
    </div>
  );
}
