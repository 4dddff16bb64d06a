// In the browser, a list in a sheet would count as a part of the list behind the sheet, and not scroll by itself.
// @ts-expect-error: It comes without types.
export { VirtualizedListContextResetter as ListBoundary } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
