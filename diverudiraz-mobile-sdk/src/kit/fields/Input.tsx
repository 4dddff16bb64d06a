export { Input } from '#/components/packages/Input';
