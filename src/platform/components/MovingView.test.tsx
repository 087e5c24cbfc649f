/*
 * Draws a view with keyframes and looks for them in the document's style sheets: a number in
 * translateY needs px, one in scale must stay bare.
 */
import { render } from '@testing-library/react'
import { MovingView } from './MovingView'

test('a browser is told how a view moves', () => {
  const to = { opacity: 0, transform: [{ translateY: 40 }, { rotate: '90deg' }, { scale: 2 }] }
  render(<MovingView style={{ animationName: { to }, animationDuration: 200 }} />)
  const rules = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules]).map(({ cssText }) => cssText)
  expect(rules.join()).toMatch(/keyframes[^@]*translateY\(40px\) rotate\(90deg\) scale\(2\)/)
})
