import { type ReactNode, useEffect, useRef } from 'react';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { translate } from '@/platform/texts';
import type { AgentState } from '@/store/agentState';
import type { GroupHeader } from './groupByKeeper';
import './AgentsList.css';

type Row = AgentState | GroupHeader;

interface AgentsListProps {
  /** In their order, with the headers of groups between them. */
  rows: readonly Row[];
  /** The rows still answer the question before. */
  isOutdated?: boolean;
  children: (site: AgentState) => ReactNode;
}

const isHeader = (row: Row): row is GroupHeader => 'isGroupHeader' in row;
const keyOf = (row: Row) => (isHeader(row) ? row.groupName : row.id);
/** The last pixel is the line below the row. */
const heightOf = (row: Row) => (isHeader(row) ? 31 : 61);

/** Where the list was when a site was opened from it, so that the way back leads to the same place. */
let left = { address: '', offset: 0, opened: '' };

/** The rows of all sites that match; only those in view are drawn. */
export function AgentsList({ rows, isOutdated = false, children }: AgentsListProps) {
  const address = location.hash;
  const list = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (left.address !== address) return;
    // The rows are drawn once the list knows its height.
    const frame = requestAnimationFrame(() => {
      const links = list.current?.querySelectorAll<HTMLElement>('a') ?? [];
      const link = [...links].find((one) => one.getAttribute('href') === left.opened);
      link?.focus({ preventScroll: true });
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <div ref={list} className="tvx-agents-list" aria-busy={isOutdated}>
      <p className="tvx-agents-list__titles">
        <span>{translate('SITES_EXPLORER.SITE_AND_STATUS')}</span>
        <span>{translate('SITES_EXPLORER.IMPORTANT_OFFLINE_DEVICES')}</span>
      </p>
      <VirtualRows
        aria-label={translate('SITES.TITLE')}
        rows={rows}
        keyOf={keyOf}
        heightOf={heightOf}
        initialOffset={left.address === address ? left.offset : 0}
        onLeave={(offset) => {
          left = { address, offset, opened: location.hash };
        }}
      >
        {(row) =>
          isHeader(row) ? (
            <h2 className="tvx-agents-list__group">{row.groupName}</h2>
          ) : (
            children(row)
          )
        }
      </VirtualRows>
    </div>
  );
}
