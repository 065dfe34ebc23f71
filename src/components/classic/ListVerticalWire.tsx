import './ListVerticalWire.css';

interface ListVerticalWireProps {
  /** In pixels. Without it the line is as long as the list around it. */
  rowHeight?: number;
  elementNumber?: number;
}

/** The line that joins the rows of a list. */
export function ListVerticalWire({ rowHeight, elementNumber = 1 }: ListVerticalWireProps) {
  const height = rowHeight ? rowHeight * (elementNumber - 1) : 'calc(100% - 60px)';
  return <span aria-hidden className="tvx-wire" style={{ height }} />;
}
