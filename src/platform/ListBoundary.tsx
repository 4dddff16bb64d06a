/** Around what stands in a window of its own: lists in it scroll by themselves. A phone sees to that itself. */
export { Fragment as ListBoundary } from 'react';
