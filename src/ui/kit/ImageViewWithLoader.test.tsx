/*
 * Draws the picture in a DOM and reads back the address its img element ends up with, to pin down
 * which ones change from http to https.
 */
import { render } from '@testing-library/react'
import { ImageViewWithLoader } from './ImageViewWithLoader'

const addressOf = (url: string) => {
  const { container, unmount } = render(<ImageViewWithLoader url={url} width={50} height={0} />)
  const address = container.querySelector('img')?.src
  unmount()
  return address
}

test('pictures come encrypted, but for those of the same machine', () => {
  expect(addressOf('http://pictures.example/a.png?from=http://b')).toBe('https://pictures.example/a.png?from=http://b')
  // After localhost a colon or a slash has to follow, so this host is changed like other ones.
  expect(addressOf('http://localhost.example/a.png')).toBe('https://localhost.example/a.png')
  expect(addressOf('http://localhost:8090/a.png')).toBe('http://localhost:8090/a.png')
})
