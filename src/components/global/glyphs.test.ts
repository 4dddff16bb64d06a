import drawn from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free_meta.json';
import { glyphNames, glyphOf } from './glyphs';

// An icon that the font lacks shows as an empty box.
test.each(['regular', 'solid'] as const)('the set draws every glyph that screens use: %s', type => {
  const missing = glyphNames.filter(name => {
    const glyph = glyphOf(name, type);
    return !drawn[glyph.solid ? 'solid' : 'regular'].includes(glyph.name);
  });
  expect(missing).toEqual([]);
});

test('a line drawing shows wherever the set has one', () => {
  const glyphs = glyphNames.map(name => glyphOf(name));
  expect(glyphs.filter(({ name, solid }) => solid && drawn.regular.includes(name))).toEqual([]);
});
