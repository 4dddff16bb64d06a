import { type ButtonProps, Button as PackageButton } from '#/components/packages/Button';
import { clickEvent } from '../../events/events';

export const Button = (props: ButtonProps) => <PackageButton {...props} clickEvent={clickEvent} />;
