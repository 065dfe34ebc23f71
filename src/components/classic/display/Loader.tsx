import type { ReactNode } from 'react';
import { LoadingBox } from '@/kit/LoadingBox';

interface LoaderProps {
  message?: string | undefined;
  hideMsg?: boolean | undefined;
  spinnerSize?: 'small' | undefined;
  children?: ReactNode;
}

/** The spinner of classic screens, for a part that loads. */
export function Loader({ message, hideMsg = false, spinnerSize, children }: LoaderProps) {
  return (
    <LoadingBox
      loading
      spinnerWidth={spinnerSize === 'small' ? 20 : 40}
      bottomText={!hideMsg && message}
      flexDirection="column"
      alignItems="center"
    >
      {children}
    </LoadingBox>
  );
}
