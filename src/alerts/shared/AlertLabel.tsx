import { fillColor } from '@/kit/colors';
import type { AlertColor } from './readSharedAlert';
import './AlertLabel.css';

/** The colour by which people find a shared alert. It says nothing about its state. */
export const AlertLabel = ({ color }: { color: AlertColor }) => (
  <span aria-hidden className="tvx-alert-label" style={{ color: fillColor(color) }} />
);
