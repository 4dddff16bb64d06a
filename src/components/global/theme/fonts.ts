/** Font families by weight, under the names that the font files are registered with. */
export const Fonts = {
  regular: 'Inter-Regular',
  medium: 'Inter-Medium',
  semiBold: 'Inter-SemiBold',
  bold: 'Inter-Bold',
  italic: 'Inter-Italic',
  berkshireSwashRegular: 'BerkshireSwash-Regular',
} as const;
