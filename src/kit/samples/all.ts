import type { KitSample } from '../sample';
import { art } from './art';
import { basics } from './basics';
import { display } from './display';
import { frames } from './frames';
import { inputs } from './inputs';
import { sheets } from './sheets';

export const kitSamples: KitSample[] = [...frames, ...basics, ...display, ...inputs, ...art, ...sheets];
