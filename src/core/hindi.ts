// The two sets of Hindi texts share most of them: loaded as one piece, they stay out of what every start loads.
export { hi } from '#/translations/hi';
export { hi_lingvoa } from '#/translations/hi_lingvoa';
