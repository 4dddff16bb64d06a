import drawn from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free_meta.json';
import { glyphNames, glyphOf } from './glyphs';

// An icon that is missing from the font shows as an empty box.
test.each(['regular', 'solid'] as const)('the font has every icon that screens use: %s', type => {
  const missing = glyphNames.filter(name => {
    const glyph = glyphOf(name, type);
    return !drawn[glyph.solid ? 'solid' : 'regular'].includes(glyph.name);
  });
  expect(missing).toEqual([]);
});

test('uses the outlined icon wherever the font has one', () => {
  const glyphs = glyphNames.map(name => glyphOf(name));
  expect(glyphs.filter(({ name, solid }) => solid && drawn.regular.includes(name))).toEqual([]);
});
