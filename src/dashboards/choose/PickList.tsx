import { type ComponentProps, createContext, memo, type ReactNode, use } from 'react';
import { Checkbox } from '@/kit/Checkbox';
import { LoadingBox } from '@/kit/LoadingBox';
import { EntityRow, type RowInputProps } from '@/kit/rows/EntityRow';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { translate } from './choose.texts';
import './PickList.css';

export type PickedIds = ReadonlySet<number>;

export interface Picking {
  picked: PickedIds;
  onPick: (picked: PickedIds) => void;
}

export type PickRow = Pick<
  ComponentProps<typeof EntityRow>,
  | 'id'
  | 'title'
  | 'subTitle'
  | 'icon'
  | 'isOnline'
  | 'lastStatusChange'
  | 'rightBlockTitle'
  | 'rightBlockSubTitle'
>;

interface PickListProps extends Picking {
  /** Names the list. */
  name: string;
  /** The words beside the tick for all. */
  allText: 'DEVICE.LIST.SELECTED_ALL' | 'MONITORING_DASHBOARDS.MANAGE_AGENTS.SELECTED_ALL';
  rows: readonly PickRow[];
  /** What the rows answer. */
  question: string;
  isLoading: boolean;
  /** There are others, which only a search finds. */
  hasMore: boolean;
  /** Stands there when nothing was found. */
  children: ReactNode;
  'data-testid'?: string;
}

const PickingContext = createContext<Picking>({ picked: new Set(), onPick: () => {} });

const ROW_HEIGHT = 62;

/** Ticks some of what may be thousands; what is ticked stays so while something else is searched for. */
export function PickList({
  name,
  allText,
  rows,
  question,
  isLoading,
  hasMore,
  picked,
  onPick,
  children,
  'data-testid': testId,
}: PickListProps) {
  // By counts alone: what is ticked may not be listed now.
  const isMixed = picked.size > 0 && picked.size !== rows.length;
  const isFull = picked.size > 0 && !isMixed;
  return (
    <PickingContext value={{ picked, onPick }}>
      {/* biome-ignore lint/a11y/noLabelWithoutControl: it is inside */}
      <label className="tvx-pick-all">
        <Checkbox
          checked={isFull}
          indeterminate={isMixed}
          loading={isLoading}
          onChange={() => onPick(new Set(picked.size > 0 ? [] : rows.map(({ id }) => id)))}
        />
        {translate(allText, { selected: isFull || isMixed, count: picked.size })}
      </label>
      <LoadingBox
        loading={isLoading}
        hideChildrenOnLoading
        flexDirection="column"
        className="tvx-pick-list"
        data-testid={testId}
      >
        {rows.length === 0 ? (
          children
        ) : (
          <VirtualRows
            aria-label={name}
            rows={rows}
            question={question}
            keyOf={({ id }) => id}
            heightOf={() => ROW_HEIGHT}
          >
            {(row) => <Row {...row} />}
          </VirtualRows>
        )}
        {hasMore && (
          <small role="status">
            {translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.HAS_MORE', { count: rows.length })}
          </small>
        )}
      </LoadingBox>
    </PickingContext>
  );
}

const Row = memo(function Row(row: PickRow) {
  return <EntityRow {...row} RightInputComponent={Tick} />;
});

function Tick({ id, value }: RowInputProps) {
  const { picked, onPick } = use(PickingContext);
  const others = new Set(picked);
  const isPicked = others.delete(value);
  return (
    <Checkbox
      id={id}
      checked={isPicked}
      onChange={() => onPick(isPicked ? others : others.add(value))}
    />
  );
}

const byName = new Intl.Collator('en', { numeric: true });

/** Those that were picked before come first, so that people find what they decided. */
export const inPickingOrder = <Row extends Pick<PickRow, 'id' | 'title'>>(
  rows: readonly Row[],
  pickedBefore: PickedIds,
): Row[] =>
  rows.toSorted(
    (one, other) =>
      Number(pickedBefore.has(other.id)) - Number(pickedBefore.has(one.id)) ||
      byName.compare(one.title, other.title),
  );
