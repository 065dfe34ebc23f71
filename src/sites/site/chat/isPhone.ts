import { isMobile, isTablet } from '@/platform/platformDetector';

/** There a chat has the whole window. */
export const isPhone = () => isMobile() && !isTablet();
