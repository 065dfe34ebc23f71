import '../sites.labels.texts';
import type { ReactNode } from 'react';
import type { AgentState } from '@/domain/sites/agentState';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { translate } from '../sites.texts';
import type { GroupHeader } from './groupByKeeper';
import './AgentsList.css';

type Row = AgentState | GroupHeader;

interface AgentsListProps {
  /** In their order, with the headers of groups between them. */
  rows: readonly Row[];
  /** What they answer: search, filters and order. */
  question: string;
  /** The rows still answer the question before. */
  isOutdated?: boolean;
  children: (site: AgentState) => ReactNode;
}

const isHeader = (row: Row): row is GroupHeader => 'isGroupHeader' in row;
const keyOf = (row: Row) => (isHeader(row) ? row.groupName : row.id);
/** The last pixel is the line below the row. */
const heightOf = (row: Row) => (isHeader(row) ? 31 : 61);

/** The rows of all sites that match; only those in view are drawn. */
export function AgentsList({ rows, question, isOutdated = false, children }: AgentsListProps) {
  return (
    <div className="tvx-agents-list" aria-busy={isOutdated}>
      <p className="tvx-agents-list__titles">
        <span>{translate('SITES_EXPLORER.SITE_AND_STATUS')}</span>
        <span>{translate('SITES_EXPLORER.IMPORTANT_OFFLINE_DEVICES')}</span>
      </p>
      <VirtualRows
        aria-label={translate('SITES.TITLE')}
        rows={rows}
        question={question}
        keyOf={keyOf}
        heightOf={heightOf}
        rowTestId="agentRowContainer"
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
