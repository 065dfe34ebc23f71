/*
 * Ties each kind of link to a line style and a text, and draws from that one table both the whole
 * legend and the single element that titles the link panel, so the two agree.
 */
import type { TextKey } from '@/platform/texts';
import { translate } from './map.texts';
import type { LinkType } from './mapRecords';
import './MapLegend.css';

/**
 * The Record type makes the compiler demand an entry for each LinkType; the order of the entries
 * is the order in the legend.
 */
const lines: Record<LinkType, { line: string; text: TextKey }> = {
  NORMAL: { line: 'tvx-solid-line', text: 'NETWORK_TOPOLOGY.LEGEND.DIRECT_LINK' },
  MANUAL: { line: 'tvx-dashed-line', text: 'NETWORK_TOPOLOGY.LEGEND.MANUAL_LINK' },
  WIFI: { line: 'tvx-dotted-line', text: 'NETWORK_TOPOLOGY.LEGEND.WIFI_LINK' },
  NOT_UPDATED: {
    line: 'tvx-light-solid-line',
    text: 'NETWORK_TOPOLOGY.LEGEND.NOT_UPDATED_LINK',
  },
};

/** A kind of link as the map draws it, with its name. */
export function LegendElement({ linkType }: { linkType: LinkType }) {
  const { line, text } = lines[linkType];
  return (
    <span className="tvx-legend-element">
      <i className={line} />
      {translate(text)}
    </span>
  );
}

export function MapLegend() {
  return (
    <div className="tvx-map-legend">
      {(Object.keys(lines) as LinkType[]).map((linkType) => (
        <LegendElement key={linkType} linkType={linkType} />
      ))}
    </div>
  );
}
