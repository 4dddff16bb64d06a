/**
 * Goes around the content of a separate window, so that lists in it scroll by themselves. Phones need nothing for that.
 */
export { Fragment as ListBoundary } from 'react';
