import { isNumberNegative } from '../format/numbers';
import { Chip } from './Chip';

/** How much a total has grown or shrunk, in per cent. */
export const GrowthChip = ({ change }: { change: number }) => (
  <Chip label={change} color={isNumberNegative(change) ? 'DESTRUCTIVE.400' : 'SUCCESS.400'} />
);
