// The package's door. Its own modules take each other from their own files.

export { Button } from './kit/Button';
export { ErrorBoundary } from './kit/ErrorBoundary';
export { ErrorPage as Error } from './kit/ErrorPage';
export { Loader } from './kit/Loader';
export { Message } from './kit/Message';
export { SafeArea } from './kit/SafeArea';
export { Toast } from './kit/Toast';
export type { PellarSdkParams } from './PellarSdkStack';
export { PellarSdkStack } from './PellarSdkStack';
export { SocketWrapper } from './session/SocketWrapper';
