import '@/kit/base.css';
import { createRoot, type Root } from 'react-dom/client';
import type { Column } from '@/kit/table/column';
import { Table } from '@/kit/table/Table';
import { tableTexts } from '@/kit/table/table.texts';
import { loadTranslations } from '@/platform/texts';
import { COLUMNS, type Figures, makeRows } from './rows';

loadTranslations(tableTexts);
const rows = makeRows();
const columns = COLUMNS.map(
  (id, at): Column<Figures> => ({
    id,
    title: id,
    value: (row) => row[id],
    filter: 'text',
    width: 130,
    pinned: at === 0 ? 'left' : undefined,
    isFigure: at % 3 > 0,
  }),
);
const selected: Figures[] = [];
let root: Root | undefined;

document.querySelector('#open')?.addEventListener('click', () => {
  root = createRoot(document.querySelector('#area') as HTMLElement);
  root.render(<Table aria-label="Figures" columns={columns} data={rows} selected={selected} />);
});
document.querySelector('#leave')?.addEventListener('click', () => root?.unmount());
