import { type InputProps, Input as PackageInput } from '#/components/packages/Input';
import { TestID } from '../settings/testIds';

export type { InputProps };

export const Input = (props: InputProps) => <PackageInput testID={TestID.textInput} {...props} />;
