/*
 * Offers named icons of which the caller sets just the color. Some lay an extra-small mark over a
 * large icon through one shared helper, the others are a single large icon.
 */
import type { IconName } from '@/kit/SvgIcon';
import { TvxSvgIcon, type TvxSvgIconProps } from './TvxSvgIcon';
import { TvxSvgMultilayerIcon } from './TvxSvgMultilayerIcon';

type CompositeIconProps = Pick<TvxSvgIconProps, 'color'>;

/**
 * Both layers get the same color; the size and the mark's class are what set them apart.
 */
function Composite({ icon, mark, color }: CompositeIconProps & { icon: IconName; mark: IconName }) {
  return (
    <TvxSvgMultilayerIcon>
      <TvxSvgIcon iconId={icon} size="large" color={color} />
      <TvxSvgIcon
        iconId={mark}
        size="extra-small"
        color={color}
        className="tvx-multilayer-icon__mark"
      />
    </TvxSvgMultilayerIcon>
  );
}

export function TvxChartFilter(props: CompositeIconProps) {
  return <Composite icon="chart" mark="filter" {...props} />;
}

export function TvxCloseCircled(props: CompositeIconProps) {
  // The spread comes last and would win over the size, but the props type lets color through and
  // nothing else.
  return <TvxSvgIcon iconId="clear-field" size="large" {...props} />;
}

export function TvxRebootManagementIcon(props: CompositeIconProps) {
  return <Composite icon="alert-reboot" mark="settings" {...props} />;
}

export function TvxSvgPlugIcon(props: CompositeIconProps) {
  return <TvxSvgIcon iconId="plug" size="large" {...props} />;
}

export function TvxDeviceConfigurationFeatureIcon(props: CompositeIconProps) {
  return <Composite icon="generic" mark="settings" {...props} />;
}
