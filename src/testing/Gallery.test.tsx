/*
 * Draws every example in a newly started app and expects more elements in the page than an empty
 * screen leaves there.
 */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { cleanup } from '@testing-library/react'
import type { ComponentType } from 'react'
import { renderScreen } from './renderScreen'
import { startApp } from './startApp'

const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(name => name.endsWith('.examples.tsx'))

const Nothing = () => null
const countElements = () => document.body.querySelectorAll('*').length
let elementsWithoutExample: number

beforeAll(async () => {
  // The surroundings add elements of their own, so a count above zero would prove nothing.
  await renderScreen(<Nothing />)
  elementsWithoutExample = countElements()
  cleanup()
})

describe.each(files)('%s', file => {
  // Loaded while the tests are collected, because the names of the examples become the names of
  // the tests.
  const { examples } = require(join(process.cwd(), 'src', file)) as { examples: Record<string, ComponentType> }

  test.each(Object.entries(examples))('draws "%s"', async (_, Example) => {
    await startApp()
    await renderScreen(<Example />)
    expect(countElements()).toBeGreaterThan(elementsWithoutExample)
  })
})
