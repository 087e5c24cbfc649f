import { loadWithSettings } from '@/testing/loadWithSettings'

test('the address of the backend works with a slash at its end', () => {
  const config = loadWithSettings(
    { API_URL: 'https://api.example/v/' },
    () => require('./brandAppConfig') as typeof import('./brandAppConfig'),
  )
  expect(config.brandAppConfig.tosLink).toBe('https://api.example/v/legal/v1/terms')
})
