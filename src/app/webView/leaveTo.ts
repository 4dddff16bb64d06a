import { goBack, navigate } from '#/core/navigation';
import type { Stop } from './rules';

export const leaveTo = (stop: Stop) => (stop === 'back' ? goBack() : navigate(...stop));
