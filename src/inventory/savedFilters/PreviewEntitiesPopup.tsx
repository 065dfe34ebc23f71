/*
 * Previews a saved filter in a modal: it searches by the rule of the filter and shows the first
 * page of what matches. The entity of the filter decides whether sites or devices are searched.
 * Both ways wait for the reply, then draw a summary from the rows and the count, and one row for
 * each match.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import type { ListPage, ListView } from '@/components/table/useServedList';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { Placeholder } from '@/kit/Placeholder';
import type { CustomFilter } from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';
import { searchedDevices } from '../devices/deviceQueries';
import { searchedSites } from '../sites/siteQueries';
import { AgentPreviewRow, DevicePreviewRow } from './PreviewRows';
import { translate } from './savedFilters.texts';

interface PreviewEntitiesPopupProps extends OpenedProps {
  filter: Pick<CustomFilter, 'name' | 'entity_name' | 'rule_filter'>;
}

/**
 * The first page, with no text, column filters or order of its own, so that the rule alone decides
 * what is found.
 */
const FIRST: ListView = { text: '', filters: [], sortBy: [], page: 0 };

/** The first sites or devices that a saved filter matches by now. Open it with `openLayer`. */
export function PreviewEntitiesPopup({ filter, show, onCloseClick }: PreviewEntitiesPopupProps) {
  // The rule goes to the search as it is stored. Any entity other than `AGENT` is taken for
  // devices.
  const { name, entity_name, rule_filter: rule } = filter;
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      heightFitContent
      title={name}
      data-testid="custom-filter-preview-popup"
    >
      {entity_name === 'AGENT' ? <Sites rule={rule} /> : <Devices rule={rule} />}
    </Modal>
  );
}

/**
 * Sites and devices are two components because each calls `useAnswer` for a search of its own; a
 * hook must not be called under a condition within one component.
 */
const Sites = ({ rule }: { rule: Rule }) => (
  <Loaded reply={useAnswer(searchedSites(FIRST, rule))}>
    {({ rows, count }) => (
      <>
        <Summary entity="AGENT" rows={rows} count={count} />
        <div data-testid="preview-popup-sites">
          {rows.map((site) => (
            <AgentPreviewRow key={site.id} site={site} />
          ))}
        </div>
      </>
    )}
  </Loaded>
);

const Devices = ({ rule }: { rule: Rule }) => (
  <Loaded reply={useAnswer(searchedDevices(FIRST, rule))}>
    {({ rows, count }) => (
      <>
        <Summary entity="DEVICE" rows={rows} count={count} />
        <div data-testid="preview-popup-devices">
          {rows.map((device) => (
            <DevicePreviewRow key={device.id} device={device} />
          ))}
        </div>
      </>
    )}
  </Loaded>
);

/**
 * `count` is the number of all matches, `rows` only those of this page. With 120 matches and 50
 * rows the text gives 120 as the count and adds that these are the first 50; with 8 of both, the
 * second sentence is left out.
 */
function Summary({ entity, rows, count }: ListPage<unknown> & { entity: 'AGENT' | 'DEVICE' }) {
  // The placeholder takes the place of the sentence. The container for the rows is still drawn
  // below it, but empty.
  if (count === 0) {
    return (
      <Placeholder
        iconName="search"
        data-testid={`preview-popup-no-${entity === 'AGENT' ? 'sites' : 'devices'}-message`}
        title={translate(`CUSTOM_FILTERS.CARD.PREVIEW.NONE.${entity}`)}
      />
    );
  }
  return (
    <p>
      {translate(`CUSTOM_FILTERS.CARD.PREVIEW.MATCH.${entity}`, { count })}
      {rows.length < count &&
        ` ${translate('CUSTOM_FILTERS.CARD.PREVIEW.FIRST', { count: rows.length })}`}
      {entity === 'DEVICE' &&
        ` ${translate('CUSTOM_FILTERS.CARD.PREVIEW.DEVICE.NOTE_ONLY_COMPATIBLE_DEVICES')}`}
    </p>
  );
}
