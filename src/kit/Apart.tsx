import { Children, type ReactNode } from 'react';
import { Boundary } from './Boundary';
import { PartMissing } from './PartMissing';

/** Cards, tools or sections of one screen: one that breaks says so in its place, and the others stay. */
export const Apart = ({ children }: { children: ReactNode }) =>
  Children.map(
    children,
    (child) => child && <Boundary fallback={<PartMissing />}>{child}</Boundary>,
  );
