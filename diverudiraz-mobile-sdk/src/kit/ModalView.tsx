import { ModalView as Layer, type ModalViewProps } from '#/components/packages/ModalView';

/** A layer over the passbook's screens, on its own dark ground. */
export const ModalView = ({ containerStyle, ...props }: ModalViewProps) => (
  <Layer {...props} containerStyle={[{ backgroundColor: 'rgba(17,24,39,0.75)' }, containerStyle]} />
);
