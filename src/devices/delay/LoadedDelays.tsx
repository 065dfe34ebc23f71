import type { ReactNode } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { StatusBanner } from '@/kit/status/StatusBanner';
import { translate } from './delay.texts';
import type { DelayHistoryReply, DrawnDelays } from './useDelayHistory';

interface LoadedDelaysProps {
  history: DelayHistoryReply;
  /** Of the chart: nothing below it moves when it comes. */
  height: number;
  children: (chart: DrawnDelays) => ReactNode;
}

/** The chart of a delay. What could not be read leaves the former one, and says so beside it. */
export function LoadedDelays({ history, height, children }: LoadedDelaysProps) {
  const { chart, isFormer, isLoading, hasFailed, askAgain } = history;
  if (!chart && hasFailed) return <ErrorPlaceholder show onTryAgainClickCallback={askAgain} />;
  if (!chart) return <LoadingBox loading center="both" style={{ height }} />;
  return (
    <>
      {hasFailed && (
        <StatusBanner
          variant="notice"
          firstRow={translate(isFormer ? 'DEVICE.DELAY.FORMER' : 'DEVICE.DELAY.OUTDATED')}
        >
          <Button type="navigation" height="small" loading={isLoading} onClick={askAgain}>
            {translate('TRY_AGAIN')}
          </Button>
        </StatusBanner>
      )}
      {children(chart)}
    </>
  );
}
