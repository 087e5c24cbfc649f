import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { launchBrowser } from '../e2e/browser'

/** Run it after changing a drawing: phones show the WebP file that stands beside each SVG file. */
async function drawPictures() {
  const folder = 'res/images'
  const drawings = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(name => name.endsWith('.svg'))
  const browser = await launchBrowser()
  const page = await browser.newPage()
  for (const name of drawings) {
    const path = join(folder, name)
    const picture = await page.evaluate(draw, readFileSync(path, 'utf8'))
    writeFileSync(path.replace(/svg$/, 'webp'), Buffer.from(picture.split(',')[1], 'base64'))
  }
  await browser.close()
}

/** Runs in the browser. Three pixels per point are sharp on every phone. */
async function draw(svg: string): Promise<string> {
  const image = new Image()
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`
  await image.decode()
  const [, , width, height] =
    svg
      .match(/viewBox="(\d+) (\d+) (\d+) (\d+)"/)
      ?.slice(1)
      .map(Number) ?? []
  const canvas = document.createElement('canvas')
  canvas.width = width * 3
  canvas.height = height * 3
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height)
  return canvas.toDataURL('image/webp', 1)
}

drawPictures()
