/*
 * Collects what a device tells about itself as translated pairs, leaving out those without a
 * value.
 */
import type { Device } from '@/domain/devices/Device';
import { translate } from '../panels.texts';
import { withValue } from './factLines';

interface SystemInformation {
  temperature?: { celsius?: number | string };
}

/** What a device says about itself. */
export function productFacts({ name, model, details }: Device): [string, string][] {
  const celsius = (details?.system_info as SystemInformation | undefined)?.temperature?.celsius;
  return withValue([
    [translate('PRODUCT_NAME'), name],
    [translate('PRODUCT_MODEL'), model],
    [translate('PRODUCT_SERIAL_NUMBER'), details?.serial || details?.serial_number],
    [translate('INTERNAL_TEMPERATURE_LEVEL'), isGiven(celsius) ? `${celsius} °C` : undefined],
  ]);
}

/**
 * A temperature of 0 counts as given: it becomes the text "0 °C", which withValue keeps, while a
 * bare 0 would be dropped as falsy.
 */
const isGiven = (value: number | string | undefined) => value !== undefined && value !== '';
