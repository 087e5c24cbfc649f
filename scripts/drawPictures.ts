import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { launchBrowser } from '../e2e/browser'

const FOLDER = 'res/images'

/**
 * Run it after changing a drawing: phones show the WebP file that stands beside each SVG file. Names of files are the
 * only ones that it draws; without any it draws all. Those in `parts` are drawn into others.
 */
async function drawPictures(wanted: string[]) {
  const drawings = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).filter(
    name => name.endsWith('.svg') && !name.startsWith('parts') && (!wanted.length || wanted.includes(name)),
  )
  const browser = await launchBrowser()
  const page = await browser.newPage()
  for (const name of drawings) {
    const path = join(FOLDER, name)
    const picture = await page.evaluate(draw, readDrawing(path))
    writeFileSync(path.replace(/svg$/, 'webp'), Buffer.from(picture.split(',')[1], 'base64'))
  }
  await browser.close()
}

/** A picture can't load another one, so it brings its parts with it. */
function readDrawing(path: string): string {
  return readFileSync(path, 'utf8').replace(/(?<=href=")[\w/-]+\.svg/g, part => {
    return `data:image/svg+xml;base64,${readFileSync(join(FOLDER, part)).toString('base64')}`
  })
}

/** Runs in the browser. Three pixels per point are sharp on every phone. */
async function draw(svg: string): Promise<string> {
  const image = new Image()
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`
  await image.decode()
  const size = svg.match(/<svg[^>]* width="(\d+)" height="(\d+)"/) ?? svg.match(/viewBox="0 0 (\d+) (\d+)"/) ?? []
  const canvas = document.createElement('canvas')
  canvas.width = Number(size[1]) * 3
  canvas.height = Number(size[2]) * 3
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height)
  return canvas.toDataURL('image/webp', 0.9)
}

drawPictures(process.argv.slice(2))
