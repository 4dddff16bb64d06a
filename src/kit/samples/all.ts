import type { KitSample } from '../sample';
import { basics } from './basics';

export const kitSamples: KitSample[] = [...basics];
