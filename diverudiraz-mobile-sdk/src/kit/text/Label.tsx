export { Label } from '#/components/packages/Label';
