import { isProdEnv, selectedBaseUrl } from './build';

/** Made-up URLs that stand for outside pages. In test builds the sandbox bank serves them. */
const STAND_IN = /^https:\/\/(?=[\w.-]+\.example(\/|$))/;

const PAGES = `${new URL(selectedBaseUrl).origin}/pages/`;

export const toSandbox = (address: string) => (isProdEnv ? address : address.replace(STAND_IN, PAGES));

export const fromSandbox = (address: string) => (isProdEnv ? address : address.replace(PAGES, 'https://'));
