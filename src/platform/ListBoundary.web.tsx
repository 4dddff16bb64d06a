// In the browser a list in a sheet would take itself for a part of the list from which the sheet was opened, and
// leave the scrolling to it.
// @ts-expect-error: It comes without types.
export { VirtualizedListContextResetter as ListBoundary } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
