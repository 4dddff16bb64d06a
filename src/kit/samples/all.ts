import type { KitSample } from '../sample';
import { art } from './art';
import { basics } from './basics';
import { display } from './display';
import { inputs } from './inputs';
import { sheets } from './sheets';

export const kitSamples: KitSample[] = [...basics, ...display, ...inputs, ...art, ...sheets];
