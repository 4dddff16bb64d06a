import drawn from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free_meta.json';
import { glyphOf } from './glyphs';

const USED =
  `angle-down angle-left angle-right angle-up arrow-down arrow-left arrow-right arrow-rotate-right arrow-up
  calendar-day check check-circle chevron-circle-down chevron-down chevron-right chevron-up circle cloud-upload
  dot-circle ellipsis-v eye eye-slash file gear info-circle location-crosshairs lock-alt pause-circle pen pencil
  play-circle plus plus-circle power-off question-circle receipt redo rupee-sign search share-alt square
  square-check star stars stop-circle sync tachometer-slowest tags times times-circle trash-alt user user-chart
  user-headset user-plus xmark`.split(/\s+/);

// A glyph that the set lacks shows as an empty box.
test.each(['regular', 'solid'] as const)('the set draws every glyph that screens use: %s', type => {
  const missing = USED.filter(name => {
    const glyph = glyphOf(name, type);
    return !drawn[glyph.solid ? 'solid' : 'regular'].includes(glyph.name);
  });
  expect(missing).toEqual([]);
});

test('a line drawing shows wherever the set has one', () => {
  const glyphs = USED.map(name => glyphOf(name));
  expect(glyphs.filter(({ name, solid }) => solid && drawn.regular.includes(name))).toEqual([]);
});
