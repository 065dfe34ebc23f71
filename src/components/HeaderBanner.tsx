/*
 * Lays out an icon beside two lines of text, a bold title over a dark grey subtitle.
 */
import { Box } from '@/kit/Box';
import { Label } from '@/kit/Label';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';

interface HeaderBannerProps {
  /**
   * Both lines are shown as they are given, so the caller has to translate them first.
   */
  title: string;
  subtitle: string;
  icon: IconName;
}

/** What a page is about, over its content. */
export function HeaderBanner({ title, subtitle, icon }: HeaderBannerProps) {
  return (
    <Box px="md" py="xs" gap={2} alignItems="center" data-testid="header-banner">
      <SvgIcon iconName={icon} color="dark-blue" />
      <Box flexDirection="column" ml="xs">
        <Label fontStyle="bold" color="dark-blue">
          {title}
        </Label>
        <Label size="light" color="dark-gray">
          {subtitle}
        </Label>
      </Box>
    </Box>
  );
}
