import { isProdEnv, selectedBaseUrl } from './build';

/** Outside addresses that stand for nobody's: in test builds the sandbox bank serves their pages. */
const STAND_IN = /^https:\/\/(?=[\w.-]+\.example(\/|$))/;

const PAGES = `${new URL(selectedBaseUrl).origin}/pages/`;

export const toSandbox = (address: string) => (isProdEnv ? address : address.replace(STAND_IN, PAGES));

export const fromSandbox = (address: string) => (isProdEnv ? address : address.replace(PAGES, 'https://'));
