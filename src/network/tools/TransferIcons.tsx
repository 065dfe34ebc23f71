import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './tools.texts';
import './TransferIcons.css';

interface TransferIconsProps {
  /** The site stands above the Internet. */
  direction: 'FROM_TOP_TO_BOTTOM' | 'FROM_BOTTOM_TO_TOP' | 'BOTH';
}

/** What goes between the site and the Internet while something is measured. */
export function TransferIcons({ direction }: TransferIconsProps) {
  return (
    <div className={`tvx-transfer-icons tvx-transfer-icons--${direction.toLowerCase()}`}>
      <SvgIcon iconName="network-stroke" />
      <small>{translate('TOOLS.SITE')}</small>
      <span className="tvx-transfer-icons__points" aria-hidden="true">
        <i />
        <i />
        <i />
      </span>
      <SvgIcon iconName="internet" />
      <small>{translate('TOOLS.INTERNET')}</small>
    </div>
  );
}
