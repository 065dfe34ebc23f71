/*
 * Builds icons for classic screens from the icons of the kit, in one layer or two. The layered
 * ones share a helper that draws a large icon and then an extra-small mark in the same colour; the
 * others are a single large icon.
 */
import type { IconName } from '@/kit/SvgIcon';
import { SvgMultilayerIcon } from './SvgMultilayerIcon';
import { TvxSvgIcon, type TvxSvgIconProps } from './TvxSvgIcon';

/**
 * Callers choose the colour alone. The exported icons spread their props last, so a wider type
 * would let a caller replace the icon itself.
 */
type CompositeIconProps = Pick<TvxSvgIconProps, 'color'>;

function Composite({ icon, mark, color }: CompositeIconProps & { icon: IconName; mark: IconName }) {
  return (
    <SvgMultilayerIcon>
      <TvxSvgIcon iconId={icon} size="large" color={color} />
      <TvxSvgIcon
        iconId={mark}
        size="extra-small"
        color={color}
        className="tvx-multilayer-icon__mark"
      />
    </SvgMultilayerIcon>
  );
}

export function ChartFilter(props: CompositeIconProps) {
  return <Composite icon="chart" mark="filter" {...props} />;
}

export function CloseCircled(props: CompositeIconProps) {
  return <TvxSvgIcon iconId="clear-field" size="large" {...props} />;
}

export function RebootManagementIcon(props: CompositeIconProps) {
  return <Composite icon="alert-reboot" mark="settings" {...props} />;
}

export function SvgPlugIcon(props: CompositeIconProps) {
  return <TvxSvgIcon iconId="plug" size="large" {...props} />;
}

export function DeviceConfigurationFeatureIcon(props: CompositeIconProps) {
  return <Composite icon="generic" mark="settings" {...props} />;
}
