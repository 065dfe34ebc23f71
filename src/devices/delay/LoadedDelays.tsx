import type { ReactNode } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { OldNews } from '@/components/OldNews';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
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
        <OldNews iconName="warning">
          <span>{translate(isFormer ? 'DEVICE.DELAY.FORMER' : 'DEVICE.DELAY.OUTDATED')}</span>
          <Button type="navigation" height="small" loading={isLoading} onClick={askAgain}>
            {translate('TRY_AGAIN')}
          </Button>
        </OldNews>
      )}
      {children(chart)}
    </>
  );
}
