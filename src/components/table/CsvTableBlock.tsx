import type { ReactNode } from 'react';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/kit/table/table.texts';
import { TableHandlersContext } from '@/kit/table/tableTools';
import { isNativeApp } from '@/platform/platformDetector';
import { HistoryModalManager } from '../variables/HistoryModalManager';
import './CsvTableBlock.css';

interface CsvTableBlockProps {
  label: string;
  testId: string;
  /** What is to know about all rows, such as their number. */
  note?: ReactNode;
  /** Buttons at the far end. */
  actions?: ReactNode;
  /** There is nothing to download. */
  isEmpty?: boolean;
  /** The table. */
  children: ReactNode;
}

/** A table under its name, with a link that downloads what it shows. */
export function CsvTableBlock({
  label,
  testId,
  note,
  actions,
  isEmpty = false,
  children,
}: CsvTableBlockProps) {
  return (
    <HistoryModalManager>
      <TableHandlersContext>
        {({ exportCSV }) => (
          <Card
            Component="section"
            aria-label={label}
            data-testid={testId}
            className="tvx-csv-table"
          >
            <header>
              <h3>{label}</h3>
              {note && <small>{note}</small>}
              <div className="tvx-csv-table__buttons">
                {exportCSV && !isEmpty && !isNativeApp() && (
                  <Button
                    data-testid={`${testId}-download-btn`}
                    type="navigation"
                    variant="positive"
                    leftIcon={<SvgIcon iconName="download" size={2} />}
                    onClick={exportCSV}
                  >
                    {translate('DOWNLOAD_CSV')}
                  </Button>
                )}
                {actions}
              </div>
            </header>
            {children}
          </Card>
        )}
      </TableHandlersContext>
    </HistoryModalManager>
  );
}
