/**
 * Goes around the content of a window of its own, so that lists in it scroll by themselves. Phones need nothing for
 * that.
 */
export { Fragment as ListBoundary } from 'react';
