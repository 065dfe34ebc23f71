import { useSelector } from 'react-redux';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';

/** Without any site there is nothing to search, filter or sort. */
export const useHasSites = (): boolean => useSelector(agentsSelectors.selectTotal) > 0;
