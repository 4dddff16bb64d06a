import { isProdEnv, selectedBaseUrl } from './build';

/** Made-up URLs that stand for outside pages. In test builds the sandbox bank serves them. */
const STAND_IN = /^https:\/\/(?=[\w.-]+\.example(\/|$))/;

const PAGES = `${new URL(selectedBaseUrl).origin}/pages/`;

export const toSandbox = (url: string) => (isProdEnv ? url : url.replace(STAND_IN, PAGES));

export const fromSandbox = (url: string) => (isProdEnv ? url : url.replace(PAGES, 'https://'));
