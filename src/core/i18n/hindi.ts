// The two sets of Hindi texts share most of their content. This module loads them together, and only when needed.
export { hi } from '#/translations/hi';
export { hi_lingvoa } from '#/translations/hi_lingvoa';
