/*
 * Checks both ways of writing a colour, the rounding down of averages (127.5 becomes 127) and the
 * errors.
 */
import { mergeColors, withOpacity } from './colors'

test.each([
  [withOpacity('#fff', 0.5), 'rgba(255, 255, 255, 0.5)'],
  [withOpacity('#0a10FF', 1), 'rgba(10, 16, 255, 1)'],
  [withOpacity('rgba(1,2,3,0.2)', 0), 'rgba(1, 2, 3, 0)'],
  [mergeColors('#000', '#fff'), 'rgba(127, 127, 127, 1)'],
  [mergeColors('#000', 'rgba(0, 0, 0, 0.5)'), 'rgba(0, 0, 0, 0.75)'],
])('%s is %s', (color, expected) => {
  expect(color).toBe(expected)
})

test('what is no colour is refused', () => {
  expect(() => withOpacity('red', 1)).toThrow('Invalid color format: red')
  // The opacity is checked before the colour is read, so its error wins here.
  expect(() => withOpacity('red', 1.01)).toThrow('Alpha value must be between 0 and 1')
})
