// What places of other families show of the businesses.
export { recruitBadge } from './recruit-badge/recruit-badge';
