import { ModalView as Layer, type ModalViewProps } from '#/components/packages/ModalView';

/** A modal over the passbook's screens, with the passbook's dark backdrop. */
export const ModalView = ({ containerStyle, ...props }: ModalViewProps) => (
  <Layer {...props} containerStyle={[{ backgroundColor: 'rgba(17,24,39,0.75)' }, containerStyle]} />
);
