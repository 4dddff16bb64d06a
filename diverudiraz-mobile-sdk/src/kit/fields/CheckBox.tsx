export { CheckBox } from '#/components/packages/CheckBox';
